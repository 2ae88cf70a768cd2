/*
 * Checks which language the game speaks and what texts, numbers and colours do when something is
 * missing or unreadable. The language comes from the kept preference, or from the system if
 * nothing is kept yet, and it decides which text file is read. Texts builds that chain anew on the
 * shared preferences, so calling it again acts like a later scene or start. Content errors do not
 * throw but gather in the Faults of the tables, where the tests look for them.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Localization;

public sealed class LocalizationTests
{
    private readonly MemoryPreferences _preferences = new();
    private readonly ContentTables _tables = new();

    [Theory]
    [InlineData("ru_RU.UTF-8", LanguageCode.Russian, "Закрыть")]
    [InlineData("uk-UA", LanguageCode.Ukrainian, "Закрыть")]
    [InlineData("de-DE", LanguageCode.English, "Close")]
    public void The_first_start_speaks_the_systems_language_if_it_can(string system, LanguageCode kept, string text)
    {
        // The kept language and the one shown may differ: Ukrainian is stored as such but reads
        // the Russian texts, while German is stored as English.
        Assert.Equal(text, Texts(DeviceLanguage.CodeOf(system)).Get("ui.close"));
        Assert.Equal(((int)kept).ToString(), _preferences.Read("Language"));
    }

    [Fact]
    public void Who_has_no_texts_of_their_own_sees_the_language_that_they_read()
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Language = new(LanguageCode.Ukrainian), Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        Assert.Equal(LanguageCode.Russian, game.Get<ILanguagesProvider>().GetCurrent()?.Language);
    }

    [Theory]
    [InlineData(LanguageCode.English, "85.8 <color=#A5EC5A>+1.5</color>", "1.48K")]
    [InlineData(LanguageCode.Russian, "85,8 <color=#A5EC5A>+1,5</color>", "1,48K")]
    public void Numbers_are_written_as_the_player_writes_them(LanguageCode language, string strength, string stack)
    {
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Language = new(language), Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        // The language sets the decimal mark, and 1480 is shortened to thousands with two
        // decimals.
        Assert.Equal((strength, stack), (game.Get<StatText>().Of(85.8f, change: 1.5f), game.Get<StatText>().OfStack(1480)));
    }

    [Fact]
    public void A_chosen_language_is_spoken_from_the_next_scene_on()
    {
        // Built before the choice is saved, so it must go on speaking English.
        var now = Texts(LanguageCode.English);
        new PrefsLocalizationStorage(_preferences, new(LanguageCode.English)).SetAndSave(LanguageCode.Russian);

        Assert.Equal("Close", now.Get("ui.close"));
        // The system's language given here is English, yet the kept choice wins.
        Assert.Equal("Закрыть", Texts(LanguageCode.English).Get("ui.close"));
    }

    [Fact]
    public void A_number_that_is_no_language_counts_as_none()
    {
        _preferences.Write("Language", "99");

        // The system speaks Russian, but an unknown number leads to English and not to the
        // system's language. The bad value is then replaced by the number for English.
        Assert.Equal("Close", Texts(LanguageCode.Russian).Get("ui.close"));
        Assert.Equal("10", _preferences.Read("Language"));
    }

    [Fact]
    public void A_choice_that_another_program_holds_is_not_written_over()
    {
        // Writing to these preferences throws, so an attempt to store the fallback would fail the
        // test.
        var path = new LocalizationJsonFilePathProvider(new PrefsLocalizationStorage(new HeldPreferences(), new(LanguageCode.German)));
        Assert.Equal(LocalizationJsonFilePathProvider.EnPath, path.GetFilePath());
    }

    [Fact]
    public void A_missing_text_shows_its_key_and_is_reported_unless_expected()
    {
        var texts = Texts(LanguageCode.English);

        Assert.Equal("no.such.key", texts.Get("no.such.key", suppressError: true));
        // Checked in between, so that the single fault found below must come from the second call.
        Assert.Empty(_tables.Faults);
        Assert.Equal("no.such.key", texts.Get("no.such.key"));
        Assert.Equal("Localization key 'no.such.key' not found", Assert.Single(_tables.Faults).Message);
    }

    [Fact]
    public void Colours_answer_to_their_key_and_their_name_and_unknown_ones_are_white()
    {
        var colours = new ColorsProvider(_tables.Helper, _tables);

        Assert.Equal(colours.GetColor("color.text.red"), colours.GetColor(ColorKey.Red));
        Assert.NotEqual(Colour.White, colours.GetColor(ColorKey.Red));
        Assert.Equal(Colour.White, colours.GetColor(ColorKey.None));
        // ColorKey.None is white without a report; an unknown key given as text is white too, but
        // is reported.
        Assert.Empty(_tables.Faults);
        Assert.Equal("#FFFFFF", colours.GetColorHex("color.of.nothing"));
        Assert.Equal("Color with key 'color.of.nothing' not found", Assert.Single(_tables.Faults).Message);
    }

    [Fact]
    public void A_colour_that_cannot_be_read_is_white_and_is_reported()
    {
        var folder = Directory.CreateTempSubdirectory();
        Directory.CreateDirectory(Path.Combine(folder.FullName, "Json"));
        // The file is well-formed and has the key, so that only reading the hex value can fail.
        File.WriteAllText(Path.Combine(folder.FullName, "Json", "Colors.json"), """{ "Colors": [{ "Key": "color.text", "Hex": "reddish" }] }""");
        var tables = new ContentTables(folder.FullName);

        Assert.Equal(Colour.White, new ColorsProvider(tables.Helper, tables).GetColor("color.text"));
        Assert.Equal("Can't create color from hex reddish", Assert.Single(tables.Faults).Message);
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// The argument stands for the system's language and matters only while the preferences hold no
    /// choice.
    /// </summary>
    private LocalizationProvider Texts(LanguageCode system) =>
        new(_tables.Helper, new LocalizationJsonFilePathProvider(new PrefsLocalizationStorage(_preferences, new(system))), _tables);

    private sealed class HeldPreferences : IPreferences
    {
        /// <summary>
        /// Reports the value as held by someone else, which is neither a value nor its absence.
        /// </summary>
        public Kept Find(string key) => new(KeptState.Held);

        public string? ReadEarlier(string key) => null;

        public bool Write(string key, string text) => throw new InvalidOperationException($"{key} is written over.");

        /// <summary>
        /// Goes through Write, so a delayed write throws just like a direct one.
        /// </summary>
        public Task<bool> WriteSoon(string key, Lazy<string> text) => Task.FromResult(Write(key, text.Value));

        public bool SetAside(string key, string newKey) => false;
    }
}
