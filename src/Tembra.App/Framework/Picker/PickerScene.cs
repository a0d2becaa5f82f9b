/*
 * Sets up the picker's scene: one object whose TPLoader brings the page, and the screen keyboard.
 */
using Tembra.App.Accessibility.ScreenKeyboard;

namespace Tembra.App.Framework.Picker;

public sealed class PickerScene : SceneRecipe
{
    public override string Name => Constants.TP_LOADER_SCENE;

    public override void Build()
    {
        new SceneObject("Game Picker").Add(new TPLoader());
        KeyboardScript.Install();
    }
}
