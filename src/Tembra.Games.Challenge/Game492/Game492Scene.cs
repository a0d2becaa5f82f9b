/*
 * Sets up five-box-free addition on an AdditionBoard with blue blocks, and leaves the play to
 * Game_492_ChallangeController. DoubleChallenge goes to the lesson here and is also what the
 * controller's AllowsDouble tests, so the two agree on the round with a double.
 */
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
    protected override Line Story => new("I have sorted my button collection!", "¡Ordené mi colección de botones!");

    protected override void Build(Stage stage)
    {
        stage.Intro.Speech.Say(Story + new Line("Let's solve some number puzzles!", "¡Vamos a resolver unas cuentas!"));
        var (board, button) = (new AdditionBoard(stage, Holders.Block(Hue.Blue)), SubmitButton.On(stage));
        // The controller needs the board and the button when it is made, and the board gets its
        // controller afterwards, so this order must stay.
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
        stage.ListsSums(new Vector2(0, 0.7f), row: 0.85f);
    }
}
