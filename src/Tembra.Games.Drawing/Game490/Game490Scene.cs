/*
 * Builds five counting rounds with the things on the left and the writing oval on the right. The
 * lesson gives what is counted and how many, while the table Places gives where; the two are
 * matched by round index alone. Build passes the local function Sights to the controller through
 * stage.Each, and Sights places a round's things and makes them tappable. The speech of the rounds
 * is added last, when the game exists.
 */
namespace Tembra.Games.Drawing.Game490;

/// <summary>
/// By the lagoon the child counts what is on the water, on the sand and in the sky, and writes the number.
/// </summary>
public sealed class Game490Scene()
    : DrawingScene(
        490,
        Setting.Lagoon,
        new CountTheseAndWrite(
            level: 2,
            new(Pictures.Boat, 2),
            new(Pictures.Flamingo, 3),
            new(Pictures.Fish.With(Pictures.TropicalFish), 4),
            new(Stick, 5),
            new(Pictures.Kite, 6)
        )
    )
{
    /// <summary>
    /// Begins at x = 0.2, to the right of the first column of things, which starts between -4.5 and
    /// -3.7.
    /// </summary>
    private static readonly Bounds Oval = new(new(0.2f, -3.4f), new(4, 0.3f));

    /// <summary>
    /// Two tubes make a fork: the short twig starts close to the middle of the long curve. The
    /// topic is borrowed from the log, while the name and the drawing are its own.
    /// </summary>
    private static readonly Thing Stick = new(
        Pictures.Log.Topic,
        "stick",
        "el palo",
        Composed.Drawn(
            "stick",
            Thing.Size,
            Thing.Size,
            s =>
            {
                s.Shadow(0, 30, 56);
                s.Bold(
                    Forms.Tube("M-54 24Q-10 18 54-8", 15) + Forms.Tube("M0 10Q14-10 18-28", 10),
                    new Ink(Palette.Brown),
                    4
                );
            }
        )
    );

    /// <summary>Where each round's things are: the first one, and the step to the next.</summary>
    private static readonly (Vector2 First, float Pitch, int PerRow, float Size, AnimationClip? Motion)[] Places =
    [
        (new(-3.7f, 0.55f), 2.4f, 2, 2, Motions.Bob),
        (new(-4.3f, -0.35f), 1.7f, 3, 1.8f, Motions.Breathe),
        (new(-4.5f, -0.1f), 1.35f, 4, 1.15f, Motions.Bob),
        (new(-4.3f, -1.8f), 1.55f, 3, 1.35f, null),
        (new(-4.5f, 2.7f), 1.6f, 3, 1.5f, Motions.Bob),
    ];

    protected override Line Story => new("What can we see at the beach?", "¿Qué vemos en la playa?");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (stage.OvalEasel(Surfaces.EveningDune, Oval), new Reminders(stage));
        easel.Add(new Game_490_Override_PaintManger());
        var game = stage.Opportunities(
            easel,
            reminders,
            new Game_490_Override_ChallengeController
            {
                OpportunityCountableObjects = stage.Each(Sights),
                ovalDrawingCanvs = easel.Rim(),
                // Clear of two rows of drawings.
                seaShells = stage.SeaShells(level: -4.1f, size: 4),
            },
            new Game_490_Override_DrawingGameManager { gameData = stage.Rules },
            new Game_490_Override_ScreenshotHandler(),
            showsTask: false
        );

        // Added to the first round alone, and before WriteCountingRounds, so that it precedes
        // whatever that call appends to the same speech.
        stage
            .Rounds[0]
            .Question.Speech.Say(new("You can tap each one as you count.", "Puedes tocarlos mientras cuentas."));
        stage.WriteCountingRounds(game, easel, reminders);

        SpriteRenderer[] Sights(StagedRound round)
        {
            // Places needs an entry for each quantity in the lesson, in the same order; a sixth
            // round without one would fail here with an index out of range.
            var (first, pitch, perRow, size, motion) = Places[round.Index];
            // Rows run downwards, one size apart, and each is shifted half a pitch to the right.
            // The five sticks, three to a row, start at (-4.3, -1.8); their second row starts at x
            // = -4.3 + 1.55 / 2 = -3.525 and y = -1.8 - 1.35 = -3.15.
            var things = stage.Countables(
                round,
                perRow,
                size,
                (column, row) => first + new Vector2(pitch * (column + row / 2f), -size * row),
                motion
            );
            // The handler carries the index of the round its thing belongs to, which ties a tap to
            // that opportunity.
            foreach (var thing in things)
                thing.Owner.Touchable().Add(new Game_490_InteractionHandler { Opportunity = round.Index });
            return things;
        }
    }
}
