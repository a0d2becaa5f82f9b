/*
 * Sets up the campsite with a book for the story, crates for the options, and Borro as a listener.
 * The controller is handed Borro, whom it makes wave during the first challenge, and the limit on
 * how long a child who has tapped the host may take to answer. The signals on each round's
 * timeline tell it when a tap on the host may replay the question.
 */
using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game038;

/// <summary>At the campsite, the host reads little stories from a big book, and Borro has come to listen.</summary>
public sealed class Game038Scene() : CheckUpScene(38, Setting.Campsite, new StoryQuestions(level: 1))
{
    private static readonly Holder Book = new(
        "story book",
        440,
        260,
        Composed.Around(-104, -4, 160, 170),
        s =>
        {
            s.Bold(Box(-214, -108, 428, 232, 14), Paints.Cobalt, 5);
            s.Bold(Curve("M1-104Q100-136 198-112V104Q100 84 1 112Z").Paired, Paints.Linen, 3);
            // The lines are on the right page, since the story's picture goes on the left one,
            // around x -104.
            s.Line("M34-62H166M34-30H150M34 2H166M34 34H120", Paints.Stone, 9);
        }
    )
    {
        IsFlat = true,
    };

    protected override Line Story =>
        new("Borro has come to visit our camp!", "¡Borro vino a visitar nuestro campamento!");

    /// <summary>Borro wears a hat, so he would seem to belong to the story of a lost one.</summary>
    protected override bool Suits(Round round, int challenge) => !Equals(round.Right[0].Value, Pictures.Frog);

    protected override void Build(Stage stage)
    {
        // The negative x scale mirrors Borro and leaves his size at 0.75.
        var borro = Character.Borro.Create(stage.Play).Owner;
        (borro.Position, borro.Scale) = (new Vector2(4.2f, -1.35f), new Vector2(-0.75f, 0.75f));
        var game = stage.Controller(
            new EEGame038_ChallengeCon { BorroCharacter = borro, MaxSkipTimeAfterTouchingHost = 120 }
        );
        stage.Subjects(new() { On = Book, Area = Bounds.Around(new Vector2(-0.4f, 1.8f), new Vector2(6, 3.5f)) });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.3f),
                Layout = Layout.Ground(y: -3.8f, width: 9),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f);
        // The host can be tapped from the end of a question or prompt. A prompt, a right answer or
        // a skip closes this before it starts, so that no replay cuts into it.
        stage.Every(round => round.Question.After).Signal(game.HostInteractionActive);
        stage.Every(round => round.Prompt.Before).Signal(game.HostInteractionInactive);
        stage.Every(round => round.Prompt.After).Signal(game.HostInteractionActive);
        stage
            .Every(round => round.Correct.Before)
            .Signal(game.HostInteractionInactive)
            .Signal(() => game.OptionObject(game.ansId).Play(Motions.Hop), "hop");
        stage.Every(round => round.Skip.Before).Signal(game.HostInteractionInactive);
    }
}
