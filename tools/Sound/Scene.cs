namespace Brevane.Sound;

/// <summary>Half a minute of play with everything at once: the test that no single sound can give.</summary>
static class Scene
{
    /// <summary>Event, first second, seconds between, how often.</summary>
    static readonly (string Event, double From, double Every, int Times)[] Fight =
    [
        ("RoomLock", .3, 0, 1), ("EnemySpawn", 1.2, .35, 3), ("EnemyAlert", 2.0, 0, 1),
        ("ArrowOut", 2.4, .47, 38), ("ArrowHit", 2.7, .52, 33), ("BramShiftAbility", 5.1, 4.3, 4), ("BiteHit", 4.6, 3.1, 4), ("SwordSwing", 6.2, 4.1, 3),
        ("SwordHit", 6.5, 4.1, 3), ("FireBall", 3.9, 2.3, 7), ("HeroHurt", 6.5, 5.2, 3), ("BeastDie", 5.7, 4.9, 3), ("BonesDie", 8.9, 5.3, 3), ("SlimeDie", 12.3, 0, 1),
        ("WoodBreak", 7.7, 6.1, 2), ("ClayBreak", 10.2, 5.0, 2), ("SpikesOut", 5.5, 3.3, 4), ("BombFuse", 14.0, 0, 1), ("BombBlast", 15.0, 0, 1),
        ("PowerArrowOut", 9.4, 6, 2), ("HealSkill", 17.2, 0, 1), ("ClearLevel", 21.2, 0, 1), ("RoomOpen", 21.4, 0, 1),
        ("LootItem_Drop", 22.4, .13, 12), ("LootboxOpen", 25.0, .11, 12), ("LootboxUse", 27.2, 0, 1), ("ExitGateUse", 29.0, 0, 1),
    ];

    public static float[][] Play(Book book)
    {
        var n = Dsp.Rate * 31;
        var loops = new[] { "castle", "vaults" }.Select(book.RenderLoop).ToArray();
        float[][] mix = [new float[n], new float[n]];
        for (var side = 0; side < 2; side++)
            foreach (var loop in loops) for (var i = 0; i < n; i++) mix[side][i] += loop[side][i % loop[side].Length];
        var rng = new Rng(7);
        foreach (var (name, from, every, times) in Fight)
        {
            var takes = Enumerable.Range(0, book.Events[name].Variations).Select(v => book.Render(name, v)).ToArray();
            for (var turn = 0; turn < times; turn++)
            {
                var sound = takes[turn % takes.Length];
                var at = Dsp.Samples((from + turn * every + (turn > 0 ? .08 * rng.Bipolar() : 0)) * 1000);
                for (var side = 0; side < 2; side++)
                    for (var i = 0; i < sound[0].Length && at + i < n; i++) mix[side][at + i] += sound[Math.Min(side, sound.Length - 1)][i];
            }
        }
        return mix;
    }
}
