/*
 * Checks how a game type and number become file names, and that the picker can launch a game with
 * only a bare host running. The first test is pure string mapping; the second drives the loader
 * scene by keyboard until the chosen scene is active.
 */
using Tembra.App.Framework.Picker;
using Tembra.Headless;

namespace Tembra.App.Tests.Framework;

public sealed class PickerTests
{
    /// <summary>
    /// Numbers are padded to three digits, so "12" becomes "012", while "1013" keeps its four.
    /// </summary>
    [Theory]
    [InlineData("Spanish", "12", "ESP_Game_012", "012", "game_012")]
    [InlineData("English_EE", "3", "EE_Game_003", "EE003", "ee_game_003")]
    [InlineData("Spanish_GP", "45", "ESP_GP_Game_045", "45GP", "gp_game_045")]
    [InlineData("English", "1013", "Game_1013", "1013", "game_1013")]
    public void A_type_and_a_number_name_a_game_s_files(
        string type,
        string number,
        string scene,
        string screenshot,
        string door
    )
    {
        var game = PickedGame.From(type, number)!;

        Assert.Equal(
            (scene, screenshot, door),
            (game.GetSceneNameToLoad(), game.GetScreenShotName(), game.DoorIconName)
        );
    }

    [Fact]
    public void The_picker_starts_a_game_without_the_application_around_it()
    {
        using var host = new TestHost();
        // The recipe must be in the catalogue before the picker runs, because the typed 7 is
        // turned into the scene name Game_007.
        SceneLoader.Catalog.Add(new PickerScene(), SceneRecipe.Of("Game_007", () => { }));
        SceneLoader.Load(Constants.TP_LOADER_SCENE);
        host.Step(3);

        host.Type("7");
        host.Press(Key.Enter);

        host.RunUntil(() => SceneLoader.Active.Name == "Game_007", within: 1);
    }
}
