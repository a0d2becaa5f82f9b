using Tembra.App.Accessibility.ScreenKeyboard;
using Tembra.Art.Theme;

namespace Tembra.App.Screens;

/// <summary>The scene of the adults' screens and the title. Its first load brings the overlay and the router.</summary>
public sealed class ControlPanelScene : SceneRecipe
{
    public override string Name => Constants.CP_SCENE_NAME;

    public override void Build()
    {
        var camera = new SceneObject("cp_Camera");
        camera.Add(new Camera { Background = Shades.Page });
        camera.Add(new Intermission { HeedsGear = false });
        if (overlayController is null)
            OverlayController.Create();
        if (uiController is null)
            UIController.Create();
        KeyboardScript.Install();
    }
}
