/*
 * Drives the hero through a run by pressing keys and mouse buttons on the game host. PlayRun
 * repeats Act and a few steps of the game until an end button shows, the level is left or nothing
 * has moved on for too long. Act answers pauses, renews the maps, lets Note record progress and
 * the current room, and then struggles free, fights or walks, in that order of precedence. Fight
 * rates nine ways by their threat and sends the best through a queue that delays it by the
 * reaction time. Note has to come before Fight and Walk, as both rely on the room it stores.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Hints;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LevelItems;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Play;

/// <summary>Plays with keys and mouse, and knows no more than a player sees.</summary>
/// <param name="afterStep">Called after each step of the game.</param>
/// <param name="manner">Careful, if nothing else is said.</param>
/// <param name="beforeStep">Called before each, when he has made up his mind.</param>
/// <param name="detours">Without them he goes straight from fight to fight.</param>
internal sealed class Player(GameHost game, Action? afterStep = null, Manner? manner = null, Action? beforeStep = null, Detours? detours = null)
{
    private const float Keep = 3.5f, Far = 7, Danger = 1.6f, Wall = 15, Patience = 25, VainTry = 4, ArmLength = 1.6f, ShotRange = 6, CircleReach = 2.2f, PuddleReach = 1.5f;

    private const double PowerPause = 4;

    private static readonly Vector2 Middle = new(640, 300);

    private static readonly (Key Key, Vector2 Way)[] Keys =
        [(Key.D, Vector2.UnitX), (Key.A, -Vector2.UnitX), (Key.W, Vector2.UnitY), (Key.S, -Vector2.UnitY)];

    /// <summary>What is pressed when a run is over.</summary>
    private static readonly (string Button, string End)[] Ends = [("_home", "fell"), ("collectGoldButton", "won"), ("collectButton", "won")];

    /// <summary>
    /// The first entry is standing still, the other eight are directions 45 degrees apart,
    /// beginning at the right. MinBy keeps the first of equals, so he stays where he is unless
    /// moving is really better.
    /// </summary>
    private static readonly Vector2[] Ways =
        [default, .. Enumerable.Range(0, 8).Select(way => Vector2.Transform(Vector2.UnitX, Matrix3x2.CreateRotation(way * MathF.PI / 4)))];

    private readonly Manner _manner = manner ?? Manner.Careful;
    /// <summary>
    /// The delay is the same for all entries, so they lie in order of time and looking at the front
    /// one is enough.
    /// </summary>
    private readonly Queue<(double Time, Vector2 Way, bool Dashes)> _intended = new();
    /// <summary>
    /// Whether an attack was noticed is decided once and kept until the next floor. Otherwise each
    /// further look would be a new chance to see it.
    /// </summary>
    private readonly Dictionary<Entity, bool> _noticed = [];
    private readonly Random _attention = new(1);

    /// <summary>
    /// Act builds both on each new floor, so Fire must not be called before that.
    /// </summary>
    private Query? _shots, _announced;
    private CastCircle[] _circles = [];
    private LevelLootObject[] _puddles = [];
    private double _nextDash, _nextPower;

    /// <summary>
    /// Rooms is a score, not a count: 100,000 for each cleared room less the enemies' health. Two
    /// rooms and enemies with 350 left give 199,650, so a mere wound shows as progress, too.
    /// </summary>
    private (int Rooms, int Floor, float Health) _progress;
    private double _lastProgress, _placeSince;
    private Vector2 _place;

    /// <summary>The first is for fights, where he keeps off what is narrow. By the other he finds every way.</summary>
    private FloorMap? _map, _ways;
    private readonly WeakReference<object?> _mapOf = new(null);   // or he would keep floors in memory that the game has left
    private bool _isCleared;

    public float DamageTaken { get; private set; }

    public int Floors { get; private set; }

    private double Now => game.Scene.Loop.RealTime.Seconds;   // which passes in a pause, too

    /// <summary>Plays one run to its end in the hub.</summary>
    /// <returns>Why it ended.</returns>
    public string PlayRun()
    {
        // Starts the patience afresh, or the time spent in the hub would count as being stuck.
        _lastProgress = Now;
        game.Point(Middle);   // on a control the mouse does not shoot
        while (game.Scene.Name == GameScenes.Level)
        {
            foreach (var (button, end) in Ends)
                if (game.Scene.Root.FindChild(button) is { IsActiveInScene: true } shown)
                {
                    Release();
                    Wait();
                    shown.Get<Button>().Click();
                    Wait();
                    return end;
                }
            Act();
            Step(6);
            // A detour that was settled lately counts like progress in the fight, since the later
            // of the two times is taken.
            if (Now - Math.Max(_lastProgress, detours?.LastSettled ?? 0) > Patience) return "stuck " + Situation();
        }
        Release();
        // The level was left without an end button being seen, which counts as a win.
        return "won";
    }

    /// <summary>Presses what lies in the way between two runs.</summary>
    public void Click(string button)
    {
        // If nothing has that name, no click happens, but the wait still passes. Callers can thus
        // press what may not be there.
        game.Scene.Root.FindChild(button)?.Get<Button>().Click();
        Wait();
    }

    public void Wait() => Step(90);

    private void Act()
    {
        if (Get<IPauseService>().IsPaused.Value)
        {
            if (detours?.Answer() is { } answer)
            {
                answer.Click();
                Step(15);   // the button swells before it answers
            }
            else Tap(Key.Enter);   // the first one shows what would be chosen, the next one chooses it
            return;
        }
        if (Get<ICharactersContainer>().HeroRx.CurrentValue is not { Entity.Exists: true } hero) return;
        var floor = Get<IFloorSpawnContainer>();
        if (floor.Rooms.Count == 0) return;
        // A new floor is told by another Rooms object, not by its contents.
        var isNew = !_mapOf.TryGetTarget(out var rooms) || rooms != floor.Rooms;
        if (isNew || _isCleared != Get<ILevelProgressProvider>().IsGateLit.CurrentValue)   // as it lights up, a chest comes into the way
            (_map, _ways, _isCleared) = (new(game.Scene), new(game.Scene, spacing: .5f), Get<ILevelProgressProvider>().IsGateLit.CurrentValue);
        if (isNew)
        {
            Floors++;
            _mapOf.SetTarget(floor.Rooms);
            _noticed.Clear();
            _shots = Query.All<Ammo, EnemyTargetTag, Position, MoveDirection>().In(Get<EntityManager>());
            _announced = Query.All<EnemyTag, AttackPrepareGlobalStateTag, DashAttackParameters, CharacterScaledDirection, Position>().In(Get<EntityManager>());
        }
        // Kept as an array because Enemies walks through the live lists again each time it is
        // read.
        var enemies = Enemies().ToArray();
        Note(hero, floor, enemies);
        if (detours?.Pocket.IsNeeded(enemies.Count(enemy => Vector2.Distance(enemy.Position, hero.Position) < ShotRange)) == true) Tap(Key.Q);
        if (IsHeld(hero.Position)) Struggle();
        else if (enemies.Length > 0) Fight(hero.Position, enemies);
        else Walk(hero, floor);
    }

    /// <summary>Whether what he tries has led nowhere for a while.</summary>
    private bool IsHeld(Vector2 place)
    {
        // The clock restarts only when he is more than two units from the remembered place. Pacing
        // to and fro within that circle counts as being held after three seconds.
        if (Vector2.Distance(place, _place) > 2) (_place, _placeSince) = (place, Now);
        return Now - _placeSince > 3;
    }

    private void Struggle()
    {
        // The direction turns by 45 degrees each half second and is round after four. At 3.2
        // seconds the index is 1 + 6, which is straight down. The 1 skips standing still.
        Steer(Ways[1 + (int)(Now * 2) % 8]);
        Tap(Key.Space);
    }

    private string Situation()
    {
        var hero = Get<ICharactersContainer>().HeroRx.CurrentValue;
        var enemies = Enemies().Select(enemy => $"{enemy.EnemyId} {enemy.Position:0.0} with {enemy.Entity.Read<Health>().Value:0} in {enemy.CurrentState?.GetType().Name}");
        return $"at {hero?.Position:0.0} in {Get<IFloorSpawnContainer>().FindRoom(_room)?.CurrentRoom.RoomType}, facing {string.Join(", ", enemies)}";
    }

    private void Note(IHeroController hero, IFloorSpawnContainer floor, IEnemy[] enemies)
    {
        var health = hero.Entity.Read<Health>().Value;
        // The health before the first call is 0, so the hero's full health is not taken for
        // damage. Between two calls only the net loss is seen.
        if (health < _progress.Health) DamageTaken += _progress.Health - health;
        var cleared = floor.Rooms.Count(room => Get<ILevelProgressProvider>().IsClearedRoom(room.InstanceId));
        var wounds = (int)enemies.Sum(enemy => enemy.Entity.Exists ? enemy.Entity.Read<Health>().Value : 0);
        var progress = (cleared * 100_000 - wounds, Floors, health);
        if (progress.Item1 != _progress.Rooms || progress.Floors != _progress.Floor || hero.CurrentRoomInstanceId != _room)
            (_lastProgress, _room) = (Now, hero.CurrentRoomInstanceId);
        _progress = progress;
    }

    /// <summary>
    /// Where the hero was at the last Note. A change of room counts as progress, and IsInRoom keeps
    /// him within this room in a fight.
    /// </summary>
    private int _room;

    private void Fight(Vector2 place, IEnemy[] enemies)
    {
        if (Get<HintBoard>().Shown.Value is { Place: "AttackJoystick" }) Aim();
        // The button stays down from one Act to the next, until Walk or Release lets it go.
        game.Press(MouseButton.Left);
        _circles = [.. Get<ILevelContainer>().AmmoObjectsContainer.FindAllBelow<CastCircle>()];
        _puddles = [.. Get<ILevelContainer>().InteractiveObjectsContainer.FindAllBelow<LevelLootObject>().Where(thing => thing.Kind.Burns)];
        var nearest = enemies.MinBy(enemy => Vector2.Distance(enemy.Position, place))!.Position;
        var reach = Now - _lastProgress > VainTry ? Keep : Far;   // flames end at a pond's far side, where arrows don't
        // Beyond the reach he approaches, by the wide ways first and by the narrow ones if there
        // is none. If neither map knows a way, he dodges where he is.
        if (Vector2.Distance(nearest, place) > reach && (_map!.NextStep(place, nearest) ?? _ways!.NextStep(place, nearest)) is { } step) Steer(step - place);
        else
        {
            // Only dodging is limited to the enemies he heeds. The nearest one, and with it the
            // approach and the power attack, was chosen from all.
            if (enemies.Length > _manner.Sees) enemies = [.. enemies.OrderBy(enemy => Vector2.Distance(enemy.Position, place)).Take(_manner.Sees)];
            // A single shot passes the limit of 2 when its path lies closer than .72: 20 * (1 -
            // .72 / .8) is 2.
            var dashes = Get<HintBoard>().Shown.Value is { Place: "ShiftAbilityButton" } ||
                Fire(place) > 2 || enemies.Any(enemy => Vector2.Distance(enemy.Position, place) < Danger);
            Intend(Ways.MinBy(way => Threat(place, way, enemies)), dashes);
        }
        if (Now < _nextPower || Vector2.Distance(nearest, place) > ShotRange) return;
        _nextPower = Now + PowerPause;
        Tap(Key.K);
    }

    /// <summary>Does now what he wanted a moment ago.</summary>
    private void Intend(Vector2 way, bool dashes)
    {
        // Without a delay the entry is due at once and carried out in this same call. With .25
        // seconds he first follows older decisions, and if several are due, the last one sets the
        // direction.
        _intended.Enqueue((Now + _manner.Delay, way, dashes));
        while (_intended.TryPeek(out var next) && next.Time <= Now)
        {
            _intended.Dequeue();
            Steer(next.Way);
            // A dash that comes too early is dropped, not put off; the direction is still taken.
            if (!next.Dashes || Now < _nextDash) continue;
            _nextDash = Now + _manner.DashPause;
            Tap(Key.Space);
        }
    }

    private bool Notices(Entity attack)
    {
        // NextSingle lies from 0 up to but not including 1, so a share of 0 notices everything and
        // a share of 1 nothing. An enemy is an entity as well, so one choice holds for all its
        // announced dashes on this floor.
        if (!_noticed.TryGetValue(attack, out var isNoticed)) _noticed[attack] = isNoticed = _attention.NextSingle() >= _manner.Overlooks;
        return isNoticed;
    }

    private void Aim()
    {
        game.Press(MouseButton.Right);
        Step(30);
        game.Release(MouseButton.Right);
        Step(1);
    }

    /// <summary>Being where a shot flies to hurts.</summary>
    private float Fire(Vector2 place)
    {
        var threat = 0f;
        foreach (var shot in _shots!) Add(shot, shot.Read<MoveDirection>().Value, .8f);
        foreach (var enemy in _announced!) Add(enemy, enemy.Read<CharacterScaledDirection>().Value, enemy.Read<DashAttackParameters>().DashRadius + .3f);
        foreach (var circle in _circles) Burn(circle, CircleReach);
        foreach (var puddle in _puddles) Burn(puddle, PuddleReach);
        return threat;

        void Burn(SceneComponent ground, float reach)
        {
            // The threat falls evenly from 20 in the middle to 0 at the reach: .75 from the middle
            // of a puddle it is 10.
            if (Notices(ground.SceneObject.Entity)) threat += 20 * MathF.Max(0, 1 - Vector2.Distance(place, ground.SceneObject.Position) / reach);
        }

        void Add(Entity attacker, Vector2 heading, float reach)
        {
            if (!Notices(attacker)) return;
            var way = place - attacker.WorldPosition();
            var ahead = Vector2.Dot(way, heading);
            // Measures how far the place lies from the line of flight. A shot from (0, 0) heading
            // for (1, 0) threatens (3, .4) with 20 * (1 - .4 / .8) = 10. What it has passed by
            // more than the reach, or will meet only after ten units, is left out.
            if (ahead > -reach && ahead < 10) threat += 20 * MathF.Max(0, 1 - Vector2.Distance(way, heading * ahead) / reach);
        }
    }

    /// <summary>He looks a few steps ahead, so as not to end in a corner.</summary>
    private float Threat(Vector2 place, Vector2 way, IEnemy[] enemies)
    {
        // Shots are tested at two points, close by and where a dash might lead, whereas enemies
        // and walls are tested at five.
        var (threat, weight) = (Fire(place + way * .7f) + Fire(place + way * 2.5f), 1f);
        // The weights fall from 1 to about .41, so a wall costs 15 at the first step but only
        // about 6 at the fifth.
        for (var step = 1; step <= 5; step++, weight *= .8f) threat += weight * Threat(place + way * step, enemies);
        return threat;
    }

    /// <summary>Near enemies and walls are bad, being far from all of them is no use either.</summary>
    private float Threat(Vector2 place, IEnemy[] enemies)
    {
        if (!_map!.IsFree(place) || !IsInRoom(place)) return Wall;
        var threat = 0f;
        foreach (var enemy in enemies)
        {
            var distance = Vector2.Distance(enemy.Position, place);
            // An enemy at 1.5 adds (3.5 - 1.5) * 4 = 8.
            threat += distance < Keep ? (Keep - distance) * 4 : 0;
        }
        // With the nearest enemy at 10 this adds 6.5, which draws him back to the fight. Min needs
        // at least one enemy, and Fight is called only when there is one.
        return threat + MathF.Max(0, enemies.Min(enemy => Vector2.Distance(enemy.Position, place)) - Keep);
    }

    /// <summary>The map shows all doors open, but in a fight they are shut.</summary>
    private bool IsInRoom(Vector2 place) => Get<IFloorSpawnContainer>().FindRoom(_room) is not { } room ||
        new Rect(room.SpawnPosition.X, room.SpawnPosition.Y, room.RoomSize.X - 3, room.RoomSize.Y - 3).Grow(-.8f).Contains(place);

    private void Walk(IHeroController hero, IFloorSpawnContainer floor)
    {
        var place = hero.Position;
        game.Release(MouseButton.Left);
        var next = floor.AllRooms.FirstOrDefault(room => room.IsBattle && !Get<ILevelProgressProvider>().IsClearedRoom(room.InstanceId));
        // Once he stands in the room of the next battle he makes no detour. When no battle is
        // left, next is null, which differs from any room, so detours are open again.
        if (next?.InstanceId != _room && detours?.NextPlace(hero) is { } beside)
        {
            if (detours.Reaches()) Tap(Key.E);
            else Steer((_ways!.NextStep(place, beside) ?? beside) - place);
            return;
        }
        // After the last battle an unused quest object comes before the exit gate.
        var wanted = next is null ? game.Scene.Root.FindAllBelow<QuestObject>().FirstOrDefault(thing => !thing.IsUsed) : null;
        if (wanted is not null && Vector2.Distance(wanted.SceneObject.Position, place) < ArmLength) Tap(Key.E);
        var goal = next is not null ? next.SpawnPosition + next.RoomSize / 2
            : (wanted ?? (SceneComponent)game.Scene.Get<ExitGate>()).SceneObject.Position - new Vector2(0, .5f);
        // NextStep gives null where the map has no way; then he heads straight for the goal.
        Steer((_ways!.NextStep(place, goal) ?? goal) - place);
    }

    private IEnumerable<IEnemy> Enemies()
    {
        foreach (var (_, room) in Get<ICharactersContainer>().EnemiesRx)
            foreach (var enemy in room) yield return enemy;
    }

    private void Steer(Vector2 way)
    {
        foreach (var (key, side) in Keys)
            if (way != default && Vector2.Dot(Vector2.Normalize(way), side) > .35f) game.Press(key);
            else game.Release(key);
    }

    public void Step(int times)
    {
        // In this class time passes only here, so both callbacks see each step, those within Tap
        // and Wait included.
        for (; times > 0; times--)
        {
            beforeStep?.Invoke();
            game.Step();
            afterStep?.Invoke();
        }
    }

    /// <summary>Presses a key shortly.</summary>
    public void Tap(Key key)
    {
        // The step in between lets the game see the key down before it is released.
        game.Press(key);
        Step(1);
        game.Release(key);
    }

    private void Release()
    {
        Steer(default);
        game.Release(MouseButton.Left);
    }

    private T Get<T>() => game.Get<T>();
}
