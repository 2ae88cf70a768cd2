namespace Brevane.Engine.Storage;

/// <summary>A text on the disk, with the one before it as a backup. Whenever the machine fails, one of the two is whole.</summary>
/// <param name="path">Without an ending.</param>
internal sealed class KeptFile(string path, Action<Exception> report)
{
    /// <summary>A synchroniser or a virus scanner holds a file for a moment only.</summary>
    private const int Tries = 5;

    private static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(200);

    private readonly string _file = path + ".save", _next = path + ".save.new", _draft = path + ".save.draft", _backup = path + ".backup";
    private readonly Lock _disk = new();

    /// <summary>What is not written yet, or cannot be, as on a full disk. Until the program ends it is as good as kept.</summary>
    private volatile Lazy<string>? _coming;

    /// <summary>The newest first. It is there if the last writing has ended before its last move.</summary>
    private string[] Copies => [_next, _file, _backup];

    public Kept Find()
    {
        if (_coming is { } coming) return new(KeptState.Whole, coming.Value);
        var isDamaged = false;
        foreach (var copy in Copies)
            switch (Read(copy))
            {
                case { State: KeptState.Whole, Text: var text }: return new(isDamaged ? KeptState.Earlier : KeptState.Whole, text);
                case { State: KeptState.Held }: return new(KeptState.Held);
                case { State: KeptState.Damaged }: isDamaged |= copy == _file; break;
            }
        return isDamaged ? new(KeptState.Damaged, Remains()) : default;
    }

    public string? ReadEarlier() => Copies.Select(Read).Where(copy => copy.State == KeptState.Whole).ElementAtOrDefault(1).Text;

    public bool Write(string text)
    {
        _coming = new(text);
        return Report(TryWrite());
    }

    public Task<bool> WriteSoon(Lazy<string> text)
    {
        _coming = text;
        return Task.Run(WriteComing);
    }

    public bool MoveTo(KeptFile other)
    {
        lock (_disk)
        {
            if (_coming is { } coming)
            {
                (_coming, other._coming) = (null, coming);
                return true;
            }
            try
            {
                File.Move(Copies.FirstOrDefault(copy => Read(copy).State == KeptState.Whole, _file), other._file);
                return true;
            }
            catch (Exception fault) when (IsOfDisk(fault))
            {
                return Report(fault);
            }
        }
    }

    private async Task<bool> WriteComing()
    {
        for (var tries = 1; ; tries++)
        {
            var fault = TryWrite();
            if (fault is null || tries == Tries) return Report(fault);
            await Task.Delay(Pause);
        }
    }

    /// <summary>Writes what has come last, unless that is done already.</summary>
    private Exception? TryWrite()
    {
        lock (_disk)
        {
            if (_coming is not { } text) return null;
            try
            {
                WriteNow(text.Value);
                Interlocked.CompareExchange(ref _coming, null, text);
                return null;
            }
            catch (Exception fault) when (IsOfDisk(fault))
            {
                return fault;
            }
            catch
            {
                Interlocked.CompareExchange(ref _coming, null, text);   // it could not be made, so the old one is the newest there is
                throw;
            }
        }
    }

    private void WriteNow(string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(_file)!);
        SealedText.Write(_draft, text);
        // The last writing has ended between its moves, and what it left may be the only copy.
        if (!File.Exists(_file) && File.Exists(_next)) File.Move(_next, _file);
        File.Move(_draft, _next, overwrite: true);
        PutInPlace();
    }

    // On Windows this fails while another program reads the file. The text is kept all the same, since the next one is read first.
    private void PutInPlace()
    {
        try
        {
            // A damaged file must not take the place of a good backup, but somebody may still save something from it.
            if (File.Exists(_file)) File.Move(_file, IsGood(_file) ? _backup : _file + ".damaged", overwrite: true);
            File.Move(_next, _file, overwrite: true);
        }
        catch (Exception fault) when (IsOfDisk(fault))
        {
            report(fault);
        }
    }

    private bool IsGood(string file)
    {
        var isWhole = SealedText.IsWhole(file);
        if (!isWhole) ReportDamage(file);
        return isWhole;
    }

    private Kept Read(string file)
    {
        try
        {
            if (SealedText.Read(file) is { } text) return new(KeptState.Whole, text);
            ReportDamage(file);
            return new(KeptState.Damaged);
        }
        catch (Exception none) when (none is FileNotFoundException or DirectoryNotFoundException)
        {
            return default;
        }
        catch (Exception fault) when (IsOfDisk(fault))
        {
            report(fault);
            return new(KeptState.Held);
        }
    }

    /// <summary>The damaged file as it is, with its seal, so nobody takes it for a good one.</summary>
    private string? Remains()
    {
        try
        {
            return File.ReadAllText(_file);
        }
        catch (Exception fault) when (IsOfDisk(fault))
        {
            return null;   // told already
        }
    }

    private void ReportDamage(string file) => report(new InvalidDataException($"{file} is damaged."));

    private bool Report(Exception? fault)
    {
        if (fault is not null) report(fault);
        return fault is null;
    }

    private static bool IsOfDisk(Exception fault) => fault is IOException or UnauthorizedAccessException;
}
