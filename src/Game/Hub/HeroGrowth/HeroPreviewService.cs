using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Lets a hero live on the pages that are about him.</summary>
internal interface IHeroPreviewService
{
    /// <summary>The hero who is shown now, if any.</summary>
    HeroPreviewController? ActivePreview { get; }

    /// <param name="figure">His place on the page.</param>
    HeroPreviewController PreviewHero(string heroId, LivingFigure figure);

    void Hide();
}

internal sealed class HeroPreviewService : IHeroPreviewService
{
    public HeroPreviewController? ActivePreview { get; private set; }

    public HeroPreviewController PreviewHero(string heroId, LivingFigure figure)
    {
        figure.Rig = "hero-preview." + heroId;
        return ActivePreview = figure.SceneObject.Find<HeroPreviewController>() ?? figure.SceneObject.Add<HeroPreviewController>();
    }

    public void Hide() => ActivePreview = null;
}

/// <summary>What a living hero can show of himself.</summary>
internal sealed class HeroPreviewController : SceneComponent
{
    private const string LevelUpVfx = "level.up";
    private const float VfxSize = 2.2f;

    private static readonly Vector2 Feet = new(-9, 150);   // from the middle of the picture

    [Inject] private readonly ArtLibrary _art = null!;

    private ParticleLayer _levelUpVfx = null!;

    public void ShowLvlUpVfx() => _levelUpVfx.Play(_art.Effect(LevelUpVfx), VfxSize);

    protected override void OnCreated()
    {
        _levelUpVfx = SceneObject.AddChild("LevelUp", Feet).Add<ParticleLayer>();
        _levelUpVfx.Fill();
    }
}
