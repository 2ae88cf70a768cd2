using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Stands above all screens of a scene and is active while a popup is open.</summary>
internal sealed class PopupShower : SceneComponent, IPopupShower
{
    private readonly Dictionary<IPopupConfig, IPopup> _openedPopups = new(ReferenceEqualityComparer.Instance);

    [Required] private readonly SceneObject _contentTransform;
    [Required] private readonly Element _modal;
    [Required] private readonly Afterimage _closed;

    [Inject] private readonly InterfaceSounds _sounds = null!;

    private IReadOnlyList<IPopupRender> _popupRenders = [];

    /// <param name="modal">Keeps the pointer from what lies behind.</param>
    /// <param name="closed">Lets popups fade away.</param>
    public PopupShower(SceneObject contentTransform, Element modal, Afterimage closed) =>
        (_contentTransform, _modal, _closed) = (contentTransform, modal, closed);

    /// <summary>What some popups hide while they are open, such as the controls of a fight.</summary>
    public List<SceneObject> HideElements { get; } = [];

    private List<Element> Windows => SceneObject.GetAbove<Canvas>().Windows;

    public void Show(IPopupConfig config)
    {
        SceneObject.IsActive = true;
        var render = _popupRenders.FirstOrDefault(render => render.CanRender(config)) ??
            throw new InvalidOperationException($"Nobody can show a {config.GetType().Name}.");
        var popup = render.Render(config, _contentTransform, HideElements)!;
        _openedPopups[config] = popup;
        popup.SceneObject.Get<Element>().Blocks = config.IsModal;   // also from the popup below
        if (popup.SceneObject.FindBelow<Control>(inactive: true) is not null) Windows.Add(popup.SceneObject.Get<Element>());
        if (config.IsHeard) _sounds.Play("PopupOpen");
        UpdateState();
        popup.OnShowCallback?.Invoke();
    }

    public void Close(IPopupConfig config)
    {
        // Taken out first: whoever closes it once more while it closes finds nothing.
        if (!_openedPopups.Remove(config, out var popup)) return;
        _closed.Keep(popup.SceneObject.Get<Element>());
        try
        {
            popup.Close();
        }
        finally
        {
            Remove(popup.SceneObject);
        }
        if (config.IsHeard) _sounds.Play("PopupClose");
    }

    public void SetEnabled(IPopupConfig config, bool value)
    {
        if (_openedPopups.TryGetValue(config, out var popup)) popup.SceneObject.IsActive = value;
    }

    protected override void OnDisabled() => UpdateState();

    [Inject]
    private void Construct(IReadOnlyList<IPopupRender> popupRenders) => _popupRenders = popupRenders;

    private void Remove(SceneObject popup)
    {
        Windows.RemoveAll(window => window.SceneObject == popup);
        popup.IsActive = false;
        popup.Destroy();
        UpdateState();
        if (_openedPopups.Count == 0) SceneObject.IsActive = false;
    }

    private void UpdateState() => _modal.Blocks = _openedPopups.Keys.Any(config => config.IsModal);
}
