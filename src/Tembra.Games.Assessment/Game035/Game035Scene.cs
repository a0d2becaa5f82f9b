/*
 * Puts the game together: it stages the five rounds on one shared CraftTable, hands the resulting
 * steps to the controller in playing order, and ends each round's closing section in the
 * controller.
 */
namespace Tembra.Games.Assessment.Game035;

/// <summary>
/// In the tree house, the child makes a book: punches its pages, pulls and cuts string, ties it and adds stars.
/// </summary>
public sealed class Game035Scene() : CheckUpScene(35, Setting.TreeHouse, new MakingABook())
{
    public override Sprite Icon => Pictures.Notebook;

    protected override Line Story => new("Let's make our own book!", "¡Vamos a hacer nuestro propio libro!");

    protected override Line Farewell => new("Look at the book you made!", "¡Mira el libro que hiciste!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Key.ScoreWithMistakes = 20;
        var (table, rounds) = (new CraftTable(stage), stage.Rounds);
        // Made ahead of the steps because two of them share it: pulling copies its ball's final
        // rotation to it, and cutting offers it as the wrong option.
        var ball = stage.Ball(rounds[2]);
        // Initializers run from top to bottom, so the steps have put their holes, bows and stars
        // on the book before FinishedBook copies it.
        var game = stage.Controller(
            new EE_Game_035_ChallengeController
            {
                steps =
                [
                    stage.Punching(table, rounds[0]),
                    stage.Pulling(rounds[1], ball),
                    stage.Cutting(rounds[2], ball),
                    stage.Tying(table, rounds[3]),
                    stage.Sticking(table, rounds[4]),
                ],
                endGameBook = table.FinishedBook(),
                endGameBookOnTable = table.Book,
                mouthResolver1 = stage.Cast.Guest.Mouth,
                mouthResolver2 = stage.Cast.Host.Mouth,
            }
        );
        foreach (var round in rounds)
        {
            round.Correct.Speech.Clear().Say(Patter.Thanks(0));
            round.Correct.End = game.CorrectAnswerFinished;
        }
    }
}
