namespace Brevane.Tarnwick.Interactions;

/// <summary>Tells whoever stands before it something worth knowing. Each place has its own text, also when the run goes on.</summary>
internal sealed class InfoPlate : SceneComponent
{
    private const int Texts = 9;

    private static readonly Vector2 Reach = new(1.3f), AboveBoard = new(0, 1);

    public static void AddTo(SceneObject plate)
    {
        plate.Add(new Body(new() { HalfSize = Reach, IsTrigger = true, Listens = true }));
        plate.Add(new InteractionArea { Verb = null, Above = AboveBoard });
        plate.Add<InfoPlate>();
    }

    protected override void OnCreated()
    {
        var place = SceneObject.Position;
        SceneObject.Get<InteractionArea>().Text = $"plate.{1 + Math.Abs((int)(place.X + place.Y * 3)) % Texts}";
    }
}
