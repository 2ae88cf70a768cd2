using Brevane.Engine.Interface;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.Hud;

public enum JoystickFocusAreaType { None = -1, Right, TopRight, Top, TopLeft, Left, BottomLeft, Bottom, BottomRight }

/// <summary>Lights the arrow at the rim of the joystick to which the thumb leads.</summary>
internal sealed class JoystickFocusArea : SceneComponent
{
    private const float AnglePerSection = 45, SectionOffset = AnglePerSection / 2;

    [Required] private readonly IReadOnlyList<Picture> _areas = null!;

    [Inject] private readonly IMoveJoystickComponent _move = null!;

    private JoystickFocusAreaType _type = JoystickFocusAreaType.Right;

    public static JoystickFocusAreaType TypeOf(Vector2 direction) => direction.LengthSquared() < 1e-10f
        ? JoystickFocusAreaType.None
        : (JoystickFocusAreaType)((direction.GetAngle() + SectionOffset) % 360 / AnglePerSection);

    protected override void OnCreated() => Activate(JoystickFocusAreaType.None);

    protected override void Update() => Activate(TypeOf(_move.Direction));

    private void Activate(JoystickFocusAreaType type)
    {
        if (type == _type) return;
        _type = type;
        for (var index = 0; index < _areas.Count; index++) _areas[index].SceneObject.IsActive = index == (int)type;
    }
}
