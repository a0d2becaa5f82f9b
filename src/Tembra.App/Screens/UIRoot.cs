using Tembra.App.Screens.Pages;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens;

/// <summary>
/// What stays while screens come and go: the main canvas with its footer and back button, and the gear.
/// </summary>
public sealed class UIRoot
{
    /// <summary>A screen with a canvas of its own lies above the main canvas, and the gear above both.</summary>
    public const int OwnCanvasOrder = 10;

    private readonly Stack screens = new() { Name = "Screens" };
    private readonly List<BaseState> made = [];

    internal UIRoot(SceneObject owner)
    {
        (Owner, BackButton.Visible) = (owner, false);
        Clouds = new SceneObject("Clouds", owner) { ScreenSpace = true };
        Clouds.Add(
            new SpriteRenderer
            {
                Sprite = Brand.Backdrop,
                SortingLayer = SortingLayer.Backdrop,
                Order = short.MinValue,
            }
        );
        MainCanvas = new SceneObject("Main Canvas", owner).Add(new Canvas { Children = [screens, BackButton, Footer] });

        // Beside the rest, which steps aside in games and worlds while the gear stays.
        SettingsButton = new SceneObject("Settings Button") { Active = false, ScreenSpace = true };
        SettingsButton.KeepAcrossLoads();
        Fixtures.Gear(SettingsButton);
    }

    public SceneObject Owner { get; }

    public SceneObject Clouds { get; }

    public Canvas MainCanvas { get; }

    public SceneObject SettingsButton { get; }

    public FooterState Footer { get; } = new();

    public Button BackButton { get; } = PageActions.BackArrow();

    /// <summary>
    /// Makes the screen of a state: on the main canvas, where it outlives scene loads, or in the scene.
    /// </summary>
    internal BaseState InstantiateBlueprint(UIState state, object? arguments)
    {
        var type = CPScreensFolio.GetScreen(state) ?? throw new ArgumentException($"{state} has no screen.");
        var screen = (BaseState)Activator.CreateInstance(type)!;
        screen.Receive(arguments);
        Owner.Active = true;

        if (StandsInScene(state))
            new SceneObject(type.Name).Add(screen);
        else
        {
            MainCanvas.Visible = true;
            screens.Add(new Stack { Name = type.Name }).Owner.Add(screen);
        }

        made.RemoveAll(other => !other.IsAlive());
        made.Add(screen);
        return screen;
    }

    internal void Discard(BaseState? screen)
    {
        if (screen.IsAlive() && made.Remove(screen))
            screen.Owner.Destroy();
    }

    /// <summary>Readies the shared parts for a screen, so that none is left as the last screen had it.</summary>
    internal void Frame(BaseState? screen)
    {
        MainCanvas.Visible = Clouds.Active = screen?.Owner.IsWithin(screens.Owner) == true;
        (BackButton.Visible, BackButton.Clicked) = (false, null);
        (SettingsButton.Active, Footer.Visible, Footer.IsAmongChildren) = (
            false,
            true,
            screen is { IsForChildren: true }
        );
        Focus.Select(null);
    }

    private static bool StandsInScene(UIState state) =>
        state
            is UIState.splashAnimationState
                or UIState.avatarCreationState
                or UIState.zoneSelectionState
                or UIState.espZoneSelectionState;
}
