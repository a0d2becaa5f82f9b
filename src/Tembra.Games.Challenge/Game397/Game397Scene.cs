/*
 * Sets up rounds that share one glow of heat, one set of sweat drops and the point they hang from,
 * while each has its own animal and shadow. Preparing a round moves that point to the animal's
 * forehead, and its question then turns on heat and sweat. Once it is solved, the right option is
 * tossed to a place chosen by its kind, and the animal is relieved after the flight. What a solved
 * round turns off, the next question has to turn on again.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.AnimalSizes;

namespace Tembra.Games.Challenge.Game397;

/// <summary>
/// On the savanna, one animal after another sweats in the sun, and the child finds what cools it down. No cloud blocks
/// the sun.
/// </summary>
public sealed class Game397Scene()
    : ChallengeScene(397, Setting.Savanna.WithoutLookalikes([Pictures.Cloud]), new KeepingCool(level: 1))
{
    private static readonly Vector2 Spot = new(-0.6f, -0.7f);

    /// <summary>By round, from the spot on which the animal stands.</summary>
    private static readonly Vector2[] Foreheads =
    [
        new(-0.9f, 2.75f),
        new(-0.85f, 1.8f),
        new(-0.5f, 2.45f),
        new(-0.65f, 1.7f),
        new(-0.45f, 2.3f),
    ];

    private static readonly Sprite Heat = Drawn.Sprite(
        "heat of the sun",
        s =>
        {
            s.Glow(0, 0, 230, Paints.Tangerine.Alpha(0.7f));
            // Twelve rays, from 0 to 330 degrees, as one at 360 would cover the first.
            for (var degrees = 0; degrees < 360; degrees += 30)
                s.Put(ray => ray.Line("M0 56q7 8 0 16t0 16", Paints.Tangerine, 8), 0, 0, degrees: degrees);
        }
    );

    /// <summary>
    /// A drop falls 0.35 in 1.1 seconds. It is unseen at both ends of the loop, so its jump back to
    /// the top does not show.
    /// </summary>
    private static readonly AnimationClip Dripping = new AnimationClip("drip", 1.1f, ClipEnd.Loop)
        .Move("", (0, 0, 0), (1.1f, 0, -0.35f))
        .Fade("", (0, 0), (0.2f, 1), (0.8f, 1), (1.1f, 0));

    protected override Line Story => new("The sun is so hot today!", "¡Qué fuerte está el sol hoy!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        var forehead = new SceneObject("Forehead", stage.Play);
        // The drops hang from the forehead, which is still at zero here, so these places are
        // offsets that go along wherever it moves.
        SceneObject[] sweat =
        [
            .. new Vector2[] { new(-0.35f, 0.1f), new(0.3f, 0.2f), new(0.55f, -0.3f) }.Select(place =>
                stage.Prop(Pictures.Drop, place, size: 0.35f, forehead, order: 3).Hidden().Animated(Dripping)
            ),
        ];
        var game = stage.Controller(new Game397ChallengeController { sweat = sweat });
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.9f, 2.3f),
                Layout = Layout.Ground(-3.8f),
            }
        );

        // Each has what helped it behind it.
        stage.Reunites(round => round.Right.Choice.Picture, level: -0.7f, step: 2.15f, size: 1.5f);
        stage.Reunites(
            round => round.Lesson.Shown[0].ToScale(),
            level: -3.3f,
            step: 2.15f,
            size: 2.25f,
            isToScale: true
        );
        var heat = stage.Prop(Heat, new Vector2(5.9f, 3.34f), order: -15).Animated(Motions.Breathe);
        foreach (var round in stage.Rounds)
        {
            round.Shows(forehead);
            // The animal, its shadow and its forehead share this factor and so stay aligned. For
            // an animal size of 1 it is 0.83, which gives the animal a size of 2.74 and puts the
            // first forehead at about (-1.35, 1.58).
            var scale = 0.48f + 0.35f * AnimalSize.Of(round.Lesson.Shown[0]);
            // Waits until the round is prepared: there is one forehead for all, and if it were set
            // at once, it would stay where the last round puts it.
            round.Prepare(() => forehead.Position = Spot + scale * Foreheads[round.Index]);
            var animal = stage.Prop(round.Lesson.Shown[0].OnItsFeet(), Spot, size: 3.3f * scale, round.Group);

            // It reaches under the hind legs too, which are further back.
            stage.Prop(Props.Shadow(), Spot + new Vector2(0.15f, 0.1f), size: 3 * scale, round.Group, order: -1);
            round.Prepare(() => animal.Play(Motions.PopIn));
            round.Question.Before.Signal(() => game.FadeInSpecificSprite(heat)).Signal(game.SweatAnimator);
            // What gives shade stands behind whoever is under it. The rest is in front of their faces.
            var (place, size) = round.Right.Choice.Value switch
            {
                Thing helper when helper == Pictures.Tree => (new Vector2(0.5f, 2.4f), 5f),
                Thing helper when helper == Pictures.Umbrella => (new Vector2(0.3f, 2.35f), 4.8f),
                // Held up, half behind whoever fans with it.
                Thing helper when helper == Pictures.Fan => (scale * new Vector2(-1.5f, 1.2f), 2 * scale),
                _ => (new Vector2(-2.9f, 1.1f), 2.5f),
            };
            // Order -2 is behind the animal and also behind its shadow at -1. The tree lands at
            // Spot + (0.5, 2.4) = (-0.1, 1.7) with the same size for any animal, while the fan's
            // place and size follow whoever holds it.
            stage.Toss(round.Solved.Before, round.Right, Spot + place, size, round.Group, order: -2);
            round
                .Solved.Before.Wait(Tossing.Time)
                .Signal(() => game.FadeOutSpecificSprite(heat))
                .Play(animal, Motions.Hop)
                .Sound(Sounds.Wind);
            // Added after the wait above, so the drops last until the help lands and do not go
            // when it sets off.
            foreach (var drop in sweat)
                round.Solved.Before.Hide(drop);
        }
    }
}
