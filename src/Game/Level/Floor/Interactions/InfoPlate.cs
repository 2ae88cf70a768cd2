namespace Brevane.Tarnwick.Interactions;

/// <summary>Tells whoever stands before it something worth knowing. Each place has its own text, also when the run goes on.</summary>
internal sealed class InfoPlate : SceneComponent
{
    private const int Texts = 9;

    public static void AddTo(SceneObject plate)
    {
        plate.AddInteraction(reach: 1.3f, new() { Verb = null, Above = new(0, 1) });
        plate.Add<InfoPlate>();
    }

    protected override void OnCreated()
    {
        var place = SceneObject.Position;
        SceneObject.Get<InteractionArea>().Text = $"plate.{1 + Math.Abs((int)(place.X + place.Y * 3)) % Texts}";
    }
}
