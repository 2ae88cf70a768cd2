namespace Brevane.Tarnwick.Ui;

[Flags]
internal enum FontStyle
{
    Normal = 0, Bold = 1, Italic = 2, Underline = 4, LowerCase = 8, UpperCase = 16, SmallCaps = 32, StrikeThrough = 64, Superscript = 128,
    Subscript = 256, Highlight = 512,
}
