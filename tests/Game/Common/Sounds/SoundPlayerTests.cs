using System.Numerics;
using Brevane.Engine.Audio;

namespace Brevane.Tarnwick.Tests.Sounds;

/// <summary>The game's own sounds, heard without a device.</summary>
public sealed class SoundPlayerTests
{
    private readonly Mixer _mixer = new();
    private readonly SoundPlayer _sounds;

    public SoundPlayerTests()
    {
        _sounds = new(Path.Combine(GameHost.ContentFolder, "sound"), _mixer, new Random(1));
        foreach (var bank in new[] { "Common", "LevelSounds" }) _sounds.LoadBank(bank);
    }

    [Fact]
    public void A_sound_is_heard_in_another_take_each_time_and_ends()
    {
        var takes = new List<string>();
        for (var i = 0; i < 20; i++)
        {
            _sounds.Play("ArrowHit");
            takes.Add(Assert.Single(_mixer.Playing));
            Assert.InRange(Hear(seconds: 1).Max(), .02f, 1);
            Assert.Empty(_mixer.Playing);
        }
        Assert.DoesNotContain(takes.Zip(takes.Skip(1)), pair => pair.First == pair.Second);
        Assert.True(takes.Distinct().Count() > 3);
    }

    [Fact]
    public void A_crowd_of_equal_sounds_is_thinned_out_and_never_too_loud()
    {
        for (var i = 0; i < 40; i++)
        {
            _sounds.Play("BombBlast");
            _sounds.Play("BombBlast");   // at once: left out
            _sounds.Play("ArrowHit");
            Assert.InRange(Hear(seconds: .04f).Max(MathF.Abs), 0, 1);
        }
        Assert.InRange(_mixer.Playing.Count(file => file.StartsWith("BombBlast")), 1, 2);
    }

    [Fact]
    public void Music_plays_on_without_a_seam_until_its_end_is_called()
    {
        _sounds.Play("HubAmbientPlay");
        Hear(seconds: 1);
        var loops = _mixer.Playing;
        var heard = Hear(seconds: 90);
        Assert.Equal(loops, _mixer.Playing);
        Assert.True(Enumerable.Range(1, 88).All(second => heard.AsSpan(second * Mixer.Rate, Mixer.Rate * 2).ToArray().Max() > .01f));
        Assert.InRange(heard.Where((_, i) => i >= 2 && i % 2 == 0).Zip(heard.Where((_, i) => i % 2 == 0), (b, a) => MathF.Abs(b - a)).Max(), 0, .2f);

        _sounds.Play("HubAmbientPlay");   // plays on, and is not doubled
        Assert.Equal(loops, _mixer.Playing);
        _sounds.Play("HubAmbientStop");
        Assert.Empty(_mixer.Playing);
        Hear(seconds: 2);
        Assert.Equal(0, Hear(seconds: .1f).Max());
    }

    [Fact]
    public void A_song_that_plays_already_does_not_begin_anew()
    {
        _sounds.Play("HubAmbientPlay");
        Hear(seconds: 3);
        _sounds.Play("HubAmbientPlay");
        var heard = Hear(seconds: 1);

        var other = new SoundPlayerTests();
        other._sounds.Play("HubAmbientPlay");
        other.Hear(seconds: 3);
        Assert.Equal(other.Hear(seconds: 1), heard);
    }

    [Fact]
    public void The_surroundings_choose_the_music()
    {
        string[] castle = ["castle.loop.qoa", "vaults.loop.qoa", "castle.danger.loop.qoa"];
        _sounds.Play("LevelAmbientPlay");
        Assert.Equal(castle, _mixer.Playing);
        _sounds.Surroundings = "Boss";
        Assert.Equal(["boss.loop.qoa", "boss.danger.loop.qoa"], _mixer.Playing);
        _sounds.Surroundings = "Tavern";   // has none of its own
        Assert.Equal(castle, _mixer.Playing);
    }

    [Theory]
    [InlineData("Castle")]
    [InlineData("Watch")]
    [InlineData("Chapel")]
    [InlineData("Deep")]
    [InlineData("Royal")]
    [InlineData("Garden")]
    [InlineData("Moths")]
    [InlineData("Moon")]
    [InlineData("Autumn")]
    [InlineData("Boss")]
    public void Danger_joins_the_music_in_time_and_leaves_it_as_it_was(string place)
    {
        var calm = new SoundPlayerTests();
        foreach (var sounds in new[] { _sounds, calm._sounds })
        {
            sounds.Surroundings = place;
            sounds.Play("LevelAmbientPlay");
        }
        Assert.Equal(calm.Hear(seconds: 2), Hear(seconds: 2));
        _sounds.IsTense = true;
        Skip(seconds: 1);
        Assert.InRange(Power(Hear(seconds: 6)) / Power(calm.Hear(seconds: 6)), 1.2, 2.5);
        _sounds.IsTense = false;
        Skip(seconds: 3);
        Assert.Equal(calm.Hear(seconds: 2), Hear(seconds: 2));

        void Skip(float seconds)
        {
            Hear(seconds);
            calm.Hear(seconds);
        }
    }

    [Fact]
    public void Music_makes_room_for_a_fanfare_and_comes_back()
    {
        var (fanfare, music) = (new SoundPlayerTests(), new SoundPlayerTests());
        _sounds.Play("LevelAmbientPlay");
        music._sounds.Play("LevelAmbientPlay");
        Assert.Equal(music.Hear(seconds: 2), Hear(seconds: 2));
        _sounds.Play("Win");
        fanfare._sounds.Play("Win");
        Assert.InRange(Under(seconds: 2), .3, .45);
        while (fanfare._mixer.Playing.Count > 0) Under(seconds: .1f);
        Under(seconds: 1);
        Assert.Equal(1, Under(seconds: 1), .01);

        double Under(float seconds) =>
            Math.Sqrt(Power([.. Hear(seconds).Zip(fanfare.Hear(seconds), (all, own) => all - own)]) / Power(music.Hear(seconds)));
    }

    [Fact]
    public void Of_a_crowd_the_nearest_is_heard()
    {
        var alone = new SoundPlayerTests();
        alone._sounds.Play("EnemySpawn");
        foreach (var distance in new[] { 14, 0, 12 }) _sounds.Play("EnemySpawn", new Vector2(0, distance));
        Assert.Single(_mixer.Playing);
        Assert.InRange(Power(Hear(seconds: 1)) / Power(alone.Hear(seconds: 1)), .8, 1.25);
    }

    [Fact]
    public void A_place_is_heard_from_its_side_and_not_from_afar()
    {
        _sounds.ListenAt(new(100, 100));
        _sounds.Play("BombBlast", new Vector2(105, 100));
        var heard = Hear(seconds: .5f);
        Assert.True(heard.Where((_, i) => i % 2 == 1).Max() > 1.2f * heard.Where((_, i) => i % 2 == 0).Max());
        Hear(seconds: 3);
        _sounds.Play("BombBlast", new Vector2(130, 100));
        Assert.Empty(_mixer.Playing);
    }

    [Fact]
    public void A_blow_that_comes_from_out_of_sight_is_heard_from_its_side()
    {
        _sounds.Play("BlowComes", new Vector2(-17, 3));
        var heard = Hear(seconds: .5f);
        Assert.True(heard.Where((_, i) => i % 2 == 0).Max() > 2 * heard.Where((_, i) => i % 2 == 1).Max());
        Assert.True(heard.Max() > .05f);
    }

    [Fact]
    public void What_is_not_there_is_silent()
    {
        _sounds.Play("NoSuchSound");
        _sounds.UnloadBank("LevelSounds");
        _sounds.Play("ArrowHit");
        Assert.Empty(_mixer.Playing);
    }

    private static double Power(float[] heard) => heard.Average(sample => (double)sample * sample);

    private float[] Hear(float seconds)
    {
        var heard = new float[(int)(seconds * Mixer.Rate) * 2];
        for (var at = 0; at < heard.Length; at += 882) _mixer.Mix(heard.AsSpan(at, Math.Min(882, heard.Length - at)));
        return heard;
    }
}
