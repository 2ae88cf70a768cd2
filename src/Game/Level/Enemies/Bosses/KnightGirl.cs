using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Hovers behind the knight and throws fire when he asks her to, once she has rested. Nobody can hurt her, but she falls with him.</summary>
internal sealed class KnightGirl : SceneComponent
{
    private const double Rest = 3.5;
    private const float Pace = 8, Step = .5f, Nearest = 1.5f, HalfWidth = .5f, HeightOfKnight = 3;

    /// <summary>From a knight who looks to the right. He swings his sword far back, and it must not end in her face.</summary>
    private static readonly Vector2 Behind = new(-3.3f, .8f);

    /// <summary>Where she may hover around him, the best place first.</summary>
    private static readonly Vector2[] Places = [..
        from x in Enumerable.Range(0, 14)
        from y in Enumerable.Range(-7, 14)
        let place = Behind + new Vector2(x, y) * Step
        where place.Length() > Nearest && !(MathF.Abs(place.X) < Nearest && place.Y is > 0 and < HeightOfKnight)   // or he would hide her
        orderby Vector2.Distance(place, Behind)
        select place];

    [Inject] private readonly IAttackService _attacks = null!;
    [Inject] private readonly ILevelGridsContainer _grids = null!;

    private Enemy _knight = null!;
    private UnitFigure _knightFigure = null!, _figure = null!;
    private double _restedAt;
    private bool _isAsked;

    /// <summary>Its entity goes before it has faded away.</summary>
    private bool IsKnightAlive => _knight.Entity is { Exists: true } knight && !knight.Has<DeadTag>();

    public static void AddTo(SceneObject knight)
    {
        var girl = knight.AddChild("KnightGirl");
        girl.LocalPosition = Behind;
        UnitFigure.AddTo(girl, "Prefabs/Enemies/KnightGirl/KnightGirl", EnemyClips.StatesWith(AttackClip.Cast)).Height = .25f;
        knight.Add(new KnightGirl());
    }

    public void Attack() => _isAsked = true;

    protected override void OnStarted()
    {
        _knight = SceneObject.Get<Enemy>();
        _knightFigure = SceneObject.Get<UnitFigure>();
        _figure = SceneObject.FindChild("KnightGirl")!.Get<UnitFigure>();
        _figure.Animator.Reached += Hear;
        _knightFigure.Animator.Entered += Follow;
    }

    protected override void Update()
    {
        StayBehind();
        if (!_isAsked || Time.Elapsed < _restedAt || !IsKnightAlive) return;
        (_isAsked, _restedAt) = (false, Time.Elapsed + Rest);
        _figure.Animator.SetTrigger("IsAttack");
    }

    private void StayBehind()
    {
        _figure.Mirrored = _knightFigure.Mirrored;
        var place = _figure.SceneObject.LocalPosition;
        var (way, step) = (FindPlace(_figure.Mirrored) - place, Pace * Time.Delta);
        _figure.SceneObject.LocalPosition = place + (way.Length() > step ? Vector2.Normalize(way) * step : way);
    }

    /// <summary>Nearer to him, or beside him, where furniture or a wall is close behind him.</summary>
    private Vector2 FindPlace(bool isMirrored)
    {
        var side = new Vector2(isMirrored ? -1 : 1, 1);
        if (_grids.LevelGrids.TryGetValue(_knight.RoomInstanceId, out var room))
            foreach (var place in Places)
                if (IsFree(room, SceneObject.Position + place * side)) return place * side;
        return Behind * side;
    }

    private static bool IsFree(ILevelGrid room, Vector2 place) =>
        IsFloor(room, place) && IsFloor(room, place - new Vector2(HalfWidth, 0)) && IsFloor(room, place + new Vector2(HalfWidth, 0));

    private static bool IsFloor(ILevelGrid room, Vector2 place) => room.GetNode(place) is { NodeType: GridNodeType.Floor };

    private void Follow(string state)
    {
        if (state == "Death") _figure.Animator.SetTrigger("IsDeath");
    }

    private void Hear(string clipEvent)
    {
        if (clipEvent == "OnAttackEvent" && IsKnightAlive && _knight.EnemyServiceModel?.ChildModel is { } model)
            _attacks.AttackOfCompanion(_knight.Entity, model, _figure.SceneObject.Position);
    }
}
