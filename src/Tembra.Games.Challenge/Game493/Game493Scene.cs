/*
 * Sets up addition on an AdditionBoard with blank blue cards, and leaves the play to
 * Game_493_ChallangeController, which adds nothing to the shared AdditionBoxesController. The
 * scene itself only supplies the lesson, the story, the scarecrow and the list of sums.
 */
using Tembra.Games.Sets.AdditionBoxes;
using Tembra.Games.Sets.NumberSentences;

namespace Tembra.Games.Challenge.Game493;

/// <summary>In the barn, the child writes larger sums for the buttons of the scarecrow's coat.</summary>
public sealed class Game493Scene() : ChallengeScene(493, Setting.Barn.Without("shelf"), new NameTheParts(level: 3))
{
    protected override Line Story =>
        new("The scarecrow needs new buttons for his coat!", "¡El espantapájaros necesita botones para su abrigo!");

    protected override void Build(Stage stage)
    {
        var (board, button) = (new AdditionBoard(stage, Cards.Blank(Hue.Blue)), SubmitButton.On(stage));
        // Board and button come first because the controller is made from them, and Direct then
        // ties the board back to it.
        board.Direct(
            stage.Controller(
                new Game_493_ChallangeController
                {
                    board = board,
                    greenButton = button,
                    sparkle = Fx.Sparkle.At(board.additionAnsDigit.Position),
                }
            )
        );
        stage.DressesScarecrow(new Vector2(4, 0.6f));
        stage.ListsSums(new Vector2(-1.9f, 2), row: 0.67f);
    }
}
