using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Entities;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Traps;

/// <summary>Spikes in the floor: they come out by themselves, again and again, until somebody breaks them. No room has any so far.</summary>
internal sealed class AnimatedTrapController : Renderer, ITrapController, IEntityConverter
{
    private const string Spikes = "Prefabs/Environment/Traps/AnimatedTraps/SpikesTrap";

    private const float Tips = .25f, Speed = 10;   // how far they look out as a warning, and how much of their length they move in a second

    [Inject] private readonly IEntitySetupManager _manager = null!;
    [Inject] private readonly ISetupActionsConverter _converter = null!;
    [Inject] private readonly ILevelGridsContainer _grids = null!;
    [Inject] private readonly ISoundEffectPlayer _sounds = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private ITrapModel _model = null!;
    private TrapAnimatorParametersModel _pace = null!;
    private Rig _rig = null!;
    private Pose _pose = null!;
    private bool _isBroken;
    private float _age, _length;

    public AnimatedTrapController() => (Plane, Layer, Order) = (Plane.Ground, Layers.Floor, 1);

    public bool AttackInProcess { get; private set; }

    public void TrySetTrapBrokenState(bool isBroken)
    {
        (_isBroken, _age) = (isBroken, 0);
        if (isBroken) _vfx.ShowBurst("Vfx/Effects/TrapStepBroken", SceneObject.Position);
    }

    public void Convert(Entity entity)
    {
        _manager.Setup(entity, SceneObject, "archetype.trap.spikes", _converter.Convert(_model.Components));
        var (room, _) = _grids.LevelGrids.FirstOrDefault(grid => grid.Value.Contains(SceneObject.Position));
        entity.Set(new RoomInstanceId(room)).Add<InActiveTag>();
    }

    protected override void OnCreated() => SceneObject.ConvertToEntity();

    protected override void Update()
    {
        _age += Time.Delta;
        var (warning, attack) = (_pace.TrapIdleTimeMultiplier, _pace.TrapIdleTimeMultiplier + _pace.TrapActivationTimeMultiplier);
        var moment = _isBroken ? 0 : _age % (attack + _pace.TrapActiveIdleTimeMultiplier);
        if (moment >= attack != AttackInProcess) Spring(!AttackInProcess);
        var goal = AttackInProcess ? 1 : moment >= warning ? Tips : 0;
        _length += Math.Clamp(goal - _length, -Speed * Time.Delta, Speed * Time.Delta);
    }

    protected override void Draw(QuadList quads)
    {
        for (var part = 0; part < _rig.Parts.Count; part++) _pose[part] = PoseOf(_rig.Parts[part].Id);
        _rig.Draw(quads, _pose, Sprite.InWorld(SceneObject.ToWorld), Paint);
    }

    [Template(Spikes)]
    private static void Build(SceneObject trap) => trap.Add<AnimatedTrapController>();

    private PartPose PoseOf(string part) => part switch
    {
        "plate" => PartPose.Rest,
        "broken" => PartPose.Rest with { Opacity = _isBroken ? 1 : 0 },
        _ => PartPose.Rest with { Scale = new(1, _length), Opacity = _length > 0 ? 1 : 0 },
    };

    private void Spring(bool isOut)
    {
        AttackInProcess = isOut;
        _sounds.PlayEvent(isOut ? "SpikesOut" : "SpikesIn", SceneObject);
    }

    [Inject]
    private void Find(ArtLibrary art, ILevelGameEntitiesProvider content)
    {
        _model = content.GetLevelGameEntities().TrapModels.First(trap => trap.TrapType == TrapType.SpikesTrap);
        _pace = (TrapAnimatorParametersModel)_model.TrapParameters!;
        _rig = art.Rig(Spikes);
        _pose = new(_rig);
    }
}
