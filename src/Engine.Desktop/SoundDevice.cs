using System.Runtime.InteropServices;
using Brevane.Engine.Audio;
using Raylib_cs;

namespace Brevane.Engine.Desktop;

/// <summary>Lets a mixer be heard.</summary>
public sealed unsafe class SoundDevice : IDisposable
{
    private readonly Mixer _mixer;
    private readonly TakeSamples _take;   // held here, since the library holds only its address
    private readonly AudioStream _stream;

    private SoundDevice(Mixer mixer)
    {
        (_mixer, _take) = (mixer, Take);
        _stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, (delegate* unmanaged[Cdecl]<void*, uint, void>)Marshal.GetFunctionPointerForDelegate(_take));
        Raylib.PlayAudioStream(_stream);
    }

    [UnmanagedFunctionPointer(CallingConvention.Cdecl)]
    private delegate void TakeSamples(void* samples, uint count);

    /// <summary>Silent, and all goes on later where it stood.</summary>
    public bool IsPaused
    {
        set => _mixer.IsPaused = value;
    }

    /// <summary>Null if the machine has no sound.</summary>
    public static SoundDevice? Open(Mixer mixer)
    {
        if (!MayHaveSound()) return null;
        Raylib.SetTraceLogLevel(TraceLogLevel.Fatal);   // no sound is no fault
        Raylib.InitAudioDevice();
        return Raylib.IsAudioDeviceReady() ? new(mixer) : null;
    }

    public void Dispose()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
    }

    // On Linux the search for a device that is not there writes a page of complaints.
    private static bool MayHaveSound() => !OperatingSystem.IsLinux() || Directory.Exists("/dev/snd") ||
        Environment.GetEnvironmentVariable("PULSE_SERVER") is not null ||
        File.Exists(Path.Combine(Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "", "pulse", "native"));

    private void Take(void* samples, uint count) => _mixer.Mix(new Span<float>(samples, (int)count * 2));
}
