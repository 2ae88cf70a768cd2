/*
 * Looks for a living boss that has landed and shows its name, health and effects until its health
 * is gone. AddTo builds the panel and adds this component, and OnCreated hides the panel until
 * Update finds a boss. Present then starts two tweens, one for the panel's place and one for the
 * share up to which the bar may fill.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Enemies.Bosses;

namespace Brevane.Tarnwick.Hud;

/// <summary>The name and the health of a boss, as long as it lives.</summary>
internal sealed class LevelBossHealthPresenter : SceneComponent
{
    private const string Panel = "LevelBossHealth";

    private const float FallSeconds = .35f, FillSeconds = 1, Above = 150;

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly Tweens _tweens = null!;

    private SceneObject _panel = null!;
    private Bar _bar = null!;
    private UiEffectIconContainer _effects = null!;
    private Enemy? _boss;
    /// <summary>
    /// Upper limit of the bar, raised by a tween from 0 to 1 while a boss is being presented.
    /// </summary>
    private float _filled;

    public static void AddTo(SceneObject screen)
    {
        var panel = screen.Create("Screens/32-hud-boss/" + Panel);
        panel.FindChild(Panel)!.Add(new FadingPanel { GivesWayTo = IsBossAtLarge });
        // OnCreated finds the panel by this name.
        panel.Name = Panel;
        screen.Add(new LevelBossHealthPresenter());
    }

    protected override void OnCreated()
    {
        _panel = SceneObject.FindChild(Panel)!;
        _bar = _panel.FindChild("_barPanel")!.Get<Bar>();
        _effects = _panel.FindChild("effects")!.Add(new UiEffectIconContainer());
        _panel.IsActive = false;
    }

    protected override void Update()
    {
        if (_boss is null && FindBoss() is { } found) Present(found);
        if (_boss is not { } boss) return;
        var health = boss.Entity.Exists ? boss.Entity.Read<Health>() : default;
        // The smaller share wins: with .8 health and _filled at .5 the bar stands at .5, and later
        // follows the health. An entity that no longer exists counts as zero health, which hides
        // the panel and lets the next Update search again.
        if (health.Value > 0) _bar.Value = MathF.Min(health.Value / health.Max, _filled);
        else (_boss, _panel.IsActive) = (null, false);
    }

    private void Present(Enemy boss)
    {
        _boss = boss;
        _panel.IsActive = true;
        _panel.FindChild("name")!.Get<Label>().Show(boss.EnemyId + ".name");
        _bar.Jump(0);
        // From 150 units off its place at share 0 to its place at share 1.
        _tweens.Start(this, FallSeconds, share => _panel.LocalPosition = new(0, Above * (share - 1)));
        _tweens.Start(this, FillSeconds, share => _filled = share);
        _effects.Present(boss.EntityVfxManager.RootVfxContainer.Get<EffectIconContainer>().ActiveEffects);
    }

    /// <summary>
    /// Returns the first match. Bosses without health are passed over, so one whose panel was just
    /// hidden is not presented again.
    /// </summary>
    private Enemy? FindBoss()
    {
        foreach (var (_, room) in _characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
                if (room[index] is Enemy enemy && HasCome(enemy)) return enemy;
        return null;
    }

    /// <summary>His companions are small enough to be aimed at anyhow, and while he roars his name is to be read.</summary>
    private static bool IsBossAtLarge(Enemy enemy) => enemy.IsBoss && !enemy.SceneObject.Get<BossEntrance>().IsEnabled;

    /// <summary>While he drops from the sky, his head would be behind his own name.</summary>
    private static bool HasCome(Enemy enemy) =>
        enemy is { IsBoss: true, Entity.Exists: true } && enemy.Entity.Read<Health>().Value > 0 && enemy.SceneObject.Get<BossEntrance>().HasLanded;
}
