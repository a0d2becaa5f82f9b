/*
 * Sets up the asteroid game: each round has its own group of three asteroids with words, made by
 * Launch and handed to the controller in the order of the rounds. The group flies across the stage
 * as one, while each asteroid sways in a holder of its own. Build then writes how the answer
 * appears when a round is solved or given an answer, and how a star is gathered for it. In the
 * ending the stars move into an arch above all the words.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Challenge.Sets.Asteroids;
using static Tembra.Games.Challenge.Sets.Asteroids.AsteroidFlight;

namespace Tembra.Games.Challenge.Game316;

/// <summary>
/// In the night sky, asteroids fly by with words on them, and a beam from the telescope turns the right one into a
/// star.
/// </summary>
public sealed class Game316Scene() : ChallengeScene(316, Setting.NightSky, new SightWords(level: 4))
{
    /// <summary>Where the asteroids are as their group sets out.</summary>
    private const float Entrance = 11;
    private const float AsteroidWidth = 2.7f;

    /// <summary>How far to either side the asteroids are clear of host and avatar.</summary>
    private const float Clearing = 3.8f;

    /// <summary>Where the asteroids are in their swarm, which passes below the stop sign and above the host.</summary>
    private static readonly Vector2[] Swarm = [new(-1.6f, 2.45f), new(1.4f, 1.6f), new(-1.2f, 0.45f)];
    private static readonly Vector2 Shown = new(0, 1.7f);
    private static readonly Vector2 Lens = new(-3.45f, -2.3f);

    private static readonly Sprite Halo = Drawn.Sprite(
        "halo of an asteroid",
        s => s.Flat(Forms.Oval(0, 0, 122, 96), new Ink(Palette.Yellow).Alpha(0.45f))
    );

    private static readonly Holder Asteroid = new(
        "long asteroid",
        230,
        170,
        Composed.Around(0, 0, 168, 92),
        s =>
        {
            Ink rock = 0xCDC2E6;
            s.Bold(
                Forms.Polygon(-90, -16, -56, -54, 6, -60, 64, -48, 92, -6, 70, 42, 12, 60, -54, 50).Rounded(18),
                rock,
                6
            );
            // The spots come after the rock so that they lie on it, and they keep to its ends,
            // which leaves the middle free for the word.
            foreach (
                var (x, y, size) in ((float, float, float)[])[(-70, -36, 13), (76, -30, 10), (-58, 48, 9), (66, 44, 14)]
            )
                s.Flat(Forms.Disc(x, y, size), rock.Dark(0.16f));
        }
    );

    private static readonly Sprite Burst = Drawn.Sprite(
        "burst of an asteroid",
        s => s.Bold(Forms.Star(0, 0, 96, points: 9, waist: 0.55f), new Ink(Palette.Orange), 6)
    );

    public override Sprite Icon => Pictures.Telescope;

    protected override Character Host => Character.DrPlimbo;

    protected override Line Story => new("Look! Asteroids are flying past!", "¡Mira! ¡Están pasando asteroides!");

    protected override int RoundCount => 13;

    protected override void Build(Stage stage)
    {
        stage.Standing(Pictures.Telescope, new Vector2(-4.1f, -3.9f), size: 2).Picture().FlipX = true;
        // Launch runs in here and offers each round its options, so round.Right is known before
        // any section of the timeline asks for it. Both arrays are in the order of the rounds;
        // CorrectAnsSprite is read by ChallengeId - 1.
        var game = stage.Controller(
            new Game_316_ChallengeController_Override
            {
                opportunityAsteroid = stage.Each(round => Launch(stage, round)),
                CorrectAnsSprite = stage.Each(round =>
                    Holders.Star.With(round.Lesson.Right[0].Picture).Fitted(2.4f, 2.4f)
                ),
                TrailObject = SeekingTrail.Beam(stage, Lens),
                TrailSound = Sounds.SlideUp,
                BurstSound = Sounds.Poof,
                PlimboMouthSprite = stage.Cast.Host.Mouth,
            }
        );
        // The slim collider that Launch gives each group starts at 11, in the middle of the swarm.
        // On its way left it crosses this stretch first and the exit after it.
        Area(stage, Interactive, left: -6.3f, right: 6.5f);
        Area(stage, ExitArea, left: -10, right: -9);
        stage.OwnSubjects();
        stage.HowToPlay = Patter.TapIt;
        stage.Intro.Before.Signal(game.AssigningMouthSprite);
        foreach (var round in stage.Rounds)
        {
            // By now the asteroids have burst, or flown past.
            var answer = stage
                .Prop(Asteroid.With(round.Lesson.Right[0].Picture), Shown, size: 5, round.Group, order: 40)
                .Hidden();
            round.ShowsOwnAnswer = true;
            round.Solved.Before.Show(answer).Play(answer, Motions.PopIn).Sound(Sounds.Star);
            // It comes out of the burst.
            round.Correct.Before.Signal(
                () =>
                {
                    // Read when the signal fires, not while the stage is built, because the
                    // asteroid has flown on from its start by then.
                    answer.Position = round.Right.Object.Position;
                    answer.MoveTo(Shown, 0.4);
                },
                "come nearer"
            );
        }
        stage.Every(round => round.Correct.Before).Signal(game.TrailObject.Hide);
        stage.Gathers(
            round =>
            {
                // With thirteen rounds, steps of five give each star a height of its own, from 3
                // down to 0.24: the first three are at 3, 1.85 and 0.7. Neighbours in time are
                // thus far apart in height.
                var height = 3 - 0.23f * (5 * round.Index % stage.Rounds.Count);
                var star = stage.Prop(
                    Pictures.Star,
                    new Vector2(0.19f * round.Index - 5.1f, height),
                    size: 0.5f,
                    order: -5
                );

                // In the end they shine in an arch over the words.
                var across = stage.InRow(round, step: 0.75f);
                // The square makes the arch: a star in the middle rises to 4.3, and one 4.5 to the
                // side only to about 3.39.
                stage.Ending.Before.Move(star, new Vector2(across, 4.3f - 0.045f * across * across), 1);
                return star;
            },
            Sounds.Star
        );
        var words = stage.Rounds.Select(round => round.Lesson.Right[0]).DistinctBy(word => word.Value);
        Sprite[] found =
        [
            .. Mounting.All([.. words.Select(word => word.Picture)], _ => Asteroid).Select(word => word.Whole),
        ];
        // The slices need at least five different words, or they throw. Thirteen words give a row
        // of five and one of eight below it.
        stage.Exhibits(found[..5], new Vector2(0, 2.3f), step: 2.2f);
        stage.Exhibits(found[5..], new Vector2(0, 0.75f), step: 2.2f);
    }

    private static SceneObject Launch(Stage stage, StagedRound round)
    {
        var group = new SceneObject("Asteroids", stage.Play) { Position = new(Start, 0) }.Hidden();
        // The offset cancels the group's own position, so the collider sits at Entrance with the
        // asteroids. It takes no pointer, or it could catch taps meant for them.
        group.Add(
            new BoxCollider
            {
                Size = new(0.2f, 4),
                Offset = new(Entrance - Start, 0),
                TakesPointer = false,
            }
        );
        // The group's x stays Start - Entrance away from the middle of the swarm, so slowsAt is
        // the group's x when that middle is at 1.9. The asteroids are then at 0.3, 3.3 and 0.7,
        // all within Clearing.
        group.Add(
            new Game_316_OptionHandler
            {
                speed = 0.27f,
                arrivalSpeed = 5,
                slowsAt = Start - Entrance + 1.9f,
            }
        );
        var choices = round.Mixed(Swarm.Length);
        var looks = Mounting.All([.. choices.Select(choice => choice.Picture)], _ => Asteroid);
        foreach (var (choice, look, place) in choices.Zip(looks, Swarm))
        {
            var at = place + Vector2.UnitX * Entrance;
            // The controller sends the wiggle of a wrong answer to the Animator of the asteroid's
            // parent, so the asteroid has to be a direct child of this holder.
            var holder = new SceneObject("Holder", group) { Position = at };
            holder.Add(
                new Animator
                {
                    States = new AnimationSet(Motions.Sway).OnTrigger(AsteroidController.WiggleTrigger, Motions.Wobble),
                }
            );
            var asteroid = stage
                .Prop(look.Whole.Fitted(AsteroidWidth, 1.95f), at, parent: holder)
                .AsOption(new Game_316_InteractionManagerOverride());
            stage
                .Prop(Halo, at, parent: asteroid, order: -1)
                .AsHighlight()
                .Add(new FadesWith { Leader = asteroid.Picture() });
            // The controller's Hit finds the burst by this name and brings it in when the right
            // asteroid is struck.
            stage
                .Prop(Burst, at, parent: asteroid, order: 1)
                .Named(AsteroidController.Burst)
                .Hidden()
                .Add(new FadesWith { Leader = asteroid.Picture() });
            round.Offer(asteroid, choice, round.Lesson.Right.Contains(choice));
        }
        // This has to follow the loop, as the right and the first wrong option exist only once
        // they have been offered.
        round.Turns.Add(
            new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
            {
                When = () =>
                    stage.Game is IGameCourse { AwaitsAnswer: true }
                    && Math.Abs(round.Right.Object.Position.X) < Clearing,
            }
        );
        return group;
    }
}
