using Tembra.Games.Sets.AdditionBoxes;

namespace Tembra.Games.Challenge.Game492;

/// <summary>In the tree house, the child writes the sum for two trays of buttons with number blocks.</summary>
public sealed class Game492Scene()
    : ChallengeScene(
        492,
        Setting.TreeHouse.Without("cabin"),
        new NameTheParts(level: 1, Game_492_ChallangeController.DoubleChallenge)
    )
{
    private const int Colors = 5;

    protected override Line Story => new("I have sorted my button collection!", "¡Ordené mi colección de botones!");

    protected override void Build(Stage stage)
    {
        stage.Intro.Speech.Say(Story + new Line("Let's solve some number puzzles!", "¡Vamos a resolver unas cuentas!"));
        var (board, button) = (new AdditionBoard(stage, Holders.Block(Hue.Blue)), SubmitButton.On(stage));
        board.Direct(
            stage.Controller(
                new Game_492_ChallangeController
                {
                    board = board,
                    greenButton = button,
                    sparkle = Fx.Sparkle.At(board.additionAnsDigit.Position),
                }
            )
        );
        stage.KeepsWhatFollows();
        ShowCollection(stage);
    }

    /// <summary>At the end all the colors lie in one tray, a column for each.</summary>
    private static void ShowCollection(Stage stage)
    {
        var middle = new Vector2(0, -1.7f);
        var collection = new SceneObject("Collection", stage.Play) { Position = middle }.Hidden();
        stage.Prop(stage.Furniture.Tray(456, 212), middle, parent: collection, order: -9);
        List<Sprite> buttons =
        [
            .. stage
                .Rounds.SelectMany(round => round.Lesson.Quantities)
                .Select(group => (Sprite)group.Thing)
                .Distinct()
                .Take(Colors),
        ];
        var cells = Layout.Grid(Colors, Bounds.Around(middle, new Vector2(Colors, 2))).Places(2 * Colors, 0);
        foreach (var (index, cell) in cells.Index())
            stage.Prop(buttons[index % buttons.Count], cell, size: 0.88f, collection);
        stage.Ending.Before.Show(collection).Play(collection, Motions.PopIn);
    }
}
