/*
 * Joins popup buttons to the callbacks of their elements, with a short pulse between click and
 * effect. The base class finds the button, plays the pulse and then runs OnButtonClick under a
 * catch; the text variant adds label, pictures and size through IButtonPopupComponent. Derived
 * renderers change what a click does in OnButtonClick, or add to Setup after calling the base.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Lets a button swell and shrink before it does what it is for.</summary>
internal abstract class ButtonPopupElementRenderBase<TElement> : PopupElementRenderBase<TElement> where TElement : class, IClickablePopupElement
{
    private const float ButtonScale = 1.1f, ScaleDuration = .05f;

    [Inject] private readonly Lazy<IExceptionHandler> _exceptionHandler = null!;
    [Inject] private readonly Tweens _tweens = null!;

    protected override void Setup(TElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        var button = GetButton(made);
        button.Sinks = false;
        button.IsInteractable = element.OnClickCallback is not null;
        // Without a callback the button stays on view, but it cannot be pressed and gets no
        // handler.
        if (!button.IsInteractable) return;
        var isPlaying = false;
        button.Clicked += () =>
        {
            // Drops clicks during the pulse. A second pulse would run the callback twice and take
            // a half-swollen scale for the resting one.
            if (isPlaying) return;
            isPlaying = true;
            Play(button.SceneObject, () =>
            {
                // Cleared before the callback, so a button whose popup stays open can be pressed
                // again.
                isPlaying = false;
                Press(element, made);
            });
        };
    }

    protected virtual Button GetButton(SceneObject made) => made.GetBelow<Button>(inactive: true);

    protected virtual void OnButtonClick(TElement element, SceneObject made) => element.OnClickCallback?.Invoke();

    private void Play(SceneObject button, Action then)
    {
        var rest = button.LocalScale;
        // From a resting scale of 1 it grows to 1.1 in .05 s, shrinks to 1 / 1.1, about .91, in
        // another .05 s, and is then set back to exactly 1.
        _tweens.Start(button)
            .Then(ScaleDuration, share => button.LocalScale = rest * (1 + (ButtonScale - 1) * share))
            .Then(ScaleDuration, share => button.LocalScale = rest * (ButtonScale + (1 / ButtonScale - ButtonScale) * share))
            .OnEnd(() =>
            {
                button.LocalScale = rest;
                then();
            });
    }

    /// <summary>
    /// Runs at the end of a tween, so a fault in a callback goes to the exception handler instead
    /// of out through the animation.
    /// </summary>
    private void Press(TElement element, SceneObject made)
    {
        try
        {
            OnButtonClick(element, made);
        }
        catch (Exception fault)
        {
            _exceptionHandler.Value.Handle(fault);
        }
    }
}

internal sealed class SimpleButtonPopupElementRender : ButtonPopupElementRenderBase<ButtonPopupElementBase>;

/// <summary>Draws buttons with a label, a ground and an icon.</summary>
internal abstract class TextButtonPopupElementRender<TElement> : ButtonPopupElementRenderBase<TElement>
    where TElement : class, IButtonPopupElement
{
    private const float Lip = 5;   // buttons stand on a dark edge, which their size does not count

    protected override void Setup(TElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        // The base already calls GetButton, which is overridden below, so the template must carry
        // an IButtonPopupComponent.
        base.Setup(element, made, containerRender);
        var button = ComponentOf(made);
        // The icon decides where the text stands, so it comes first.
        if (element.Icon is { } icon) button.SetIcon(icon);
        else button.HideIcon();
        if (element.Image is { } image) button.SetImage(image);
        if (element.Text is { } text) button.Text.Show(text);
        Resize(made, element.PreferredSize);
        // Added after Resize, which overwrites the wish: a height of 60 becomes 65. Without a
        // preferred size the template's own wish stands.
        if (element.PreferredSize is not null) made.Get<Element>().Wish += new Vector2(0, Lip);
    }

    protected override Button GetButton(SceneObject made) => ComponentOf(made).Button;

    protected static IButtonPopupComponent ComponentOf(SceneObject made) => made.GetBelow<IButtonPopupComponent>(inactive: true);
}

internal sealed class ButtonPopupElementRender : TextButtonPopupElementRender<ButtonPopupElementBase>;

/// <summary>Opens the address of a button before its callback runs.</summary>
internal sealed class LinkButtonPopupElementRender : TextButtonPopupElementRender<LinkButtonPopupElement>
{
    protected override void Setup(LinkButtonPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        base.Setup(element, made, containerRender);
        made.Add(new OpenUrlButton { Url = element.Url });
    }
}
