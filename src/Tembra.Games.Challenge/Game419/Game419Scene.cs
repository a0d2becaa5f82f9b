/*
 * Stages a picnic in which each round's food flies from the right sign to a blanket. Build makes
 * the three guests first, because the controller needs them to fade them in during the intro and
 * each round makes them hop. The dreams, the two signs and the blanket follow, and then every
 * round gets its steps: the solved story tosses the food, and the end of the correct section has
 * the guests eat and the sign fade. That fade relies on the controller having noted the right
 * option beforehand.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game419;

/// <summary>
/// In the field, three hungry friends dream of a food. The child finds where it comes from, and it lands on their
/// picnic blanket.
/// </summary>
public sealed class Game419Scene() : ChallengeScene(419, Setting.Field, new WhereFoodComesFrom(level: 1))
{
    /// <summary>From one food to the next, and between the signs below, which say where they come from.</summary>
    private const float Spacing = 1.25f;

    private static readonly Vector2 Picnic = new(0, -1.75f);
    private static readonly Vector2 Dream = new(0, 2.5f);
    private static readonly Thing[] Guests = [Pictures.Rabbit, Pictures.Hedgehog, Pictures.Squirrel];

    private static readonly Sprite Blanket = Drawn.Sprite(
        "checked blanket",
        s => s.Blanket(0, -2, 520, 96, Paints.Cherry)
    );

    /// <summary>Rises from the friends to what they are thinking of.</summary>
    private static readonly Sprite Thought = Drawn.Sprite(
        "bubbles of a thought",
        s => s.Bold(Forms.Disc(0, 0, 15) + Forms.Disc(-9, 36, 9), 0xFAFDFF, 4)
    );

    protected override Line Story =>
        new("Our friends are ready for a picnic!", "¡Nuestros amigos están listos para merendar!");

    protected override void Build(Stage stage)
    {
        // Seats 0, 1 and 2 stand at x -1.8, 0 and 1.8. They are unseen until the intro signals
        // FadeInCharacters.
        SceneObject[] guests =
        [
            .. Guests.Select(
                (guest, seat) =>
                    stage.Standing(guest, Picnic + new Vector2(1.8f * (seat - 1), 0.45f), size: 1.8f).Unseen()
            ),
        ];
        var game = stage.Controller(new Game_419_ChallengeController { CharactersInGame = guests });
        var dreams = stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(Dream, new Vector2(3.9f)),
                Motion = Motions.Bob,
            }
        );
        // Hung on the dream's own object, so that the bubbles come, go and move with their cloud.
        foreach (var dream in dreams)
            stage.Prop(Thought, Dream - 1.6f * Vector2.UnitY, parent: dream[0].Owner);
        // Has to be set after the controller is made, since the reveal of the options goes through
        // its fade.
        stage.RevealOptions = game.FadeInBothOptions;
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Sign(),
                Size = new(2.4f),
                Layout = Layout.At(new(-3.95f, -3.95f), new(3.95f, -3.95f)) with { Anchor = 0 },
            }
        );

        stage.Prop(Blanket, Picnic, order: -6);
        // Takes the same Spacing as the foods on the blanket, so each sign ends up below the food
        // that comes from it.
        stage.Reunites(round => round.Answer, level: -4.1f, Spacing, size: 1.35f);
        stage.Intro.Before.Signal(game.FadeInCharacters);
        foreach (var round in stage.Rounds)
        {
            // Waits hidden at the right sign's home, since seeing it earlier would give the answer
            // away. Nothing here hides it again after the toss, so the blanket fills up from round
            // to round; the spot in the row keeps the foods apart.
            var food = stage
                .Prop(round.Lesson.Shown[0], round.Right.Home, size: 0.95f, order: 20)
                .OnShadow(order: 19)
                .Hidden();
            round
                .Solved.Story.Play(round.Right.Object, Motions.Hop)
                .Show(food)
                .Move(food, Picnic + new Vector2(stage.InRow(round, Spacing), 0), Tossing.Time, hop: 1.5f);
            // The guests hop one after another, 0.15 seconds apart, rather than together.
            foreach (var guest in guests)
                round.Correct.After.Play(guest, Motions.Hop).Wait(0.15);
            // The wait of 0.7 seconds outlasts the sign's fade of 0.3, so the section doesn't end
            // while it is still fading.
            round.Correct.After.Sound(Sounds.Munch).Signal(game.FadeOutCorrectOption).Wait(0.7);
        }
    }
}
