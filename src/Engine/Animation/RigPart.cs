using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Animation;

/// <param name="Pivot">The joint, in drawing units around the figure's ground point.</param>
/// <param name="Parent">Index of the part whose movement it inherits; <see cref="Rig.Root"/> for none.</param>
/// <param name="Sprite">Null for a part that only moves others.</param>
public sealed record RigPart(string Id, Vector2 Pivot, int Parent, Sprite? Sprite);
