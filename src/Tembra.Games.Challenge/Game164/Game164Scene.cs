/*
 * Stages a counting game: a practice round behind a telescope, then five rows of stars that fly
 * off when tapped, followed by a question about their number. WriteIntro makes the practice
 * sections and the intro controller, which the challenge controller needs, so it runs first. Build
 * then hooks the fades, arrow and questions of each round to that controller. Row makes the stars
 * for both, and stores them from right to left, so code that follows the counting order goes
 * through a row backwards.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game164;

/// <summary>
/// At night, the child looks through a telescope and counts a row of sleepy stars, which wake and fly off.
/// </summary>
public sealed class Game164Scene() : ChallengeScene(164, Setting.NightSky, new HowMany(level: 2, Pictures.Star))
{
    /// <summary>
    /// Also sets how many places there are for stars to fly to. A longer row would have stars with
    /// no place, and their taps would fail.
    /// </summary>
    private const int MostStars = 7;
    private const float StarSize = 1.35f;
    private const float RowLevel = 1;

    private static readonly Line TapTheStar = new(
        "Tap the star under the arrow.",
        "Toca la estrella que está bajo la flecha."
    );
    private static readonly Line CountThem = new(
        "Tap the stars one by one, and count them.",
        "Toca las estrellas una por una y cuéntalas."
    );
    private static readonly Line StartHere = new("Start at the arrow.", "Empieza en la flecha.");
    private static readonly Sprite Body = Drawn.Sprite(
        "counting star",
        s => s.Bold(Star(0, 0, 46, 5, 0.58f).Rounded(6), Paints.Lemon, 4)
    );
    private static readonly Sprite Arrow = Drawn.Sprite(
        "arrow to a star",
        s => s.Arrow(0, 54, 0.9f, Paints.Mint, degrees: 90)
    );
    private static readonly Sprite Dozing = Drawn.Sprite(
        "dozing star face",
        s => s.Line("M-20-4Q-13 3-6-4M6-4Q13 3 20-4M-6 13Q0 17 6 13", Ink.Dusk, 3.5f)
    );
    private static readonly Sprite Beaming = Drawn.Sprite(
        "beaming star face",
        s => s.Flat(Disc(12, -6, 5).Paired + Curve("M-12 7H12Q10 22 0 22T-12 7Z"), Ink.Dusk)
    );

    public override Sprite Icon => Pictures.Telescope;
    protected override Line Story => new("The stars are so sleepy tonight!", "¡Qué sueño tienen hoy las estrellas!");

    /// <summary>
    /// Challenges count from 1, so challenge 3 reads entry 2 and accepts only rounds with 6 stars.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities[0].Count == ((int[])[4, 3, 6, 5, MostStars])[challenge - 1];

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new("How many stars were in the row?", "¿Cuántas estrellas había en la fila?"),
            Hint = new("The last number you say tells how many.", "El último número te dice cuántas hay."),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        stage.Director = new Game164_GameController { gameData = stage.Rules };
        // The options must not be seen before the counting begins; the controller shows them
        // itself.
        stage.Effects.shouldOptionsFadeInOnStart = false;
        stage.HowToPlay = Line.Empty;
        stage.Options(
            new()
            {
                OnHue = FrameProps.Porthole,
                Size = new(2.1f),
                Layout = Layout.Row(-3.5f, width: 7.4f, x: 1.3f) with { Anchor = 0 },
                Children = [],
            }
        );
        stage.Reunites(stage.Found(), level: -3.6f, step: 1.6f, size: 1.4f, middle: 1.45f);
        var intro = WriteIntro(stage);
        // The places to fly to run from right to left like the rows: star 0 heads for x = 2.5 and
        // star 6 for x = -3.5, all at height 6.
        var game = stage.Controller(
            new Game164_ChallengeController
            {
                game164_IntroController = intro,
                arrow = stage.Prop(Arrow, Vector2.Zero).Animated(Motions.Bounce).Hidden(),
                starOuterPosition = [.. Enumerable.Range(0, MostStars).Select(place => new Vector2(2.5f - place, 6))],
                starObject = stage.Each(round => new StarObject(
                    Row(stage, round.Lesson.Quantities[0].Count, round.Group)
                )),
                starFlySound = Sounds.Star,
                starFace = [Dozing, Beaming],
            }
        );

        foreach (var round in stage.Rounds)
        {
            // The order matters to the child: the stars appear before they are spoken of, and the
            // arrow comes just before the words that refer to it.
            round.Question.Speech.Clear().Signal(game.FadeInStars).Say(CountThem).Signal(game.ShowArrow).Say(StartHere);
            // Both sections end by pausing the timeline and waiting, since only a tap on a star
            // leads on.
            round.Question.End = round.FailedPrompt.End = game.IntroQuestionFinished;
            round.FailedPrompt.Speech.Clear().Say(TapTheStar);
            round.Special.Speech.Say(round.Lesson.Question);
            round.Special.End = game.QuestionFinished;
            // Some stars are still there: they are to be counted, too, before the question can be answered.
            var others = round.Section("other stars", flow => flow.QuestionFinished);
            others.Speech.Say(CountThem + round.Lesson.Question);
            // The options may come while stars are left, when the child has stopped tapping. The
            // question alone would then be too early, so the flow goes to the section that asks
            // for the counting as well.
            round.Special.Before.GoTo(others, when: () => !game.HasCounted);
            round.PromptsInstead(CountThem, when: () => !game.HasCounted);
            // The stars return 0.6 after the signal, so the wait of 0.7 lets them be there before
            // their faces wake.
            round
                .Solved.Before.Signal(game.ReActivateStarObjects)
                .Wait(0.7)
                .Signal(() => game.ChangeStarFace(true), "wake the stars");

            var answer = round.Right.Object.Require<Collider>();
            // The answer has a turn only once the controller has switched on its collider, which
            // happens some time after the options appear.
            round.Turns[0] = round.Turns[0] with { When = () => answer.Enabled && ((IGameCourse)game).AwaitsAnswer };
            // Star turns go before the answer, and reversed, because the controller takes only the
            // star with the highest remaining index.
            round.Turns.InsertRange(
                0,
                game.starObject[round.Index]
                    .star.Reverse()
                    .Select(star => new Turn(Move.Tap(star)) { When = () => StaticGameValues.CanClickGameOptions })
            );
        }
        stage
            .Every(round => round.Correct.After)
            .Effect(Fx.Firework, new Vector2(1, 3.2f))
            .Sound(Sounds.Magic)
            .Wait(0.6);
        stage.Ending.Before.Signal(() => game.ChangeStarFace(false), "the stars doze off");
    }

    /// <summary>
    /// Writes the practice round: the intro asks for the telescope, the looking section shows the
    /// stars, each tapped star has a section that says its number, and the last section sums up.
    /// The sections are made before the controller, because it is given their start times to jump
    /// to.
    /// </summary>
    private static Game164_IntroController WriteIntro(Stage stage)
    {
        var telescope = stage.Standing(Pictures.Telescope, new Vector2(-3.9f, -3.6f), size: 2.4f).Touchable();
        telescope.Picture().FlipX = true;
        var sky = new SceneObject("Practice stars", stage.Play);
        var stars = Row(stage, Game164_IntroController.PracticeStars, sky);
        // Row leaves the bodies invisible for a later fade. These stars have no such fade, so they
        // are made visible here.
        foreach (var star in stars)
            star.Part(Game164_StarIteraction.Body).Picture().Alpha = 1;
        var (looking, prompt, done) = (
            stage.Script.Section("through the telescope"),
            stage.Script.Section("star prompt"),
            stage.Script.Section("stars counted")
        );
        // One section for each practice star. With the closing section appended, the controller
        // gets one jump time more than there are stars.
        Section[] counts = [.. stars.Select(_ => stage.Script.Section("practice star"))];
        var arrow = stage
            .Prop(Arrow, stars[^1].Position + Game164_ChallengeController.AboveStar)
            .Animated(Motions.Bounce)
            .Hidden();
        arrow.Add(new TransformAnimation { speed = 4 });
        var intro = telescope.Add(
            new Game164_IntroController
            {
                maxWaitTime = 8,
                TelescopeAnswerJumpTime = [looking.Start],
                starAnswerJumpTime = [.. counts.Append(done).Select(section => section.Start)],
                starPromptTime = prompt.Start,
                starIntroObject = stars,
                arrowObject = arrow,
            }
        );
        intro.AddTurns(stage);

        stage.Intro.After.Say(new("Tap the telescope to look at them.", "Toca el telescopio para verlas."));
        stage.Intro.End = intro.IntroQueAsked;
        looking
            .Before.Play(telescope, Motions.Wobble)
            .Sound(Sounds.Magic)
            .Signal(() => telescope.Require<Collider>().Enabled = false, "leave the telescope");
        // Reversed, the star on the left comes first and gets count 0, which is spoken as one. The
        // same count picks its section, so the spoken number follows the order of the taps.
        foreach (var (count, star) in stars.Reverse().Index())
        {
            looking.Before.Play(star, Motions.Hop).Wait(0.3);
            counts[count].Speech.Say(Patter.Count(count + 1));
            counts[count].End = intro.IntroStarCorrectAnswerFinished;
            stage.Key.Intro.Add(new Turn(Move.Tap(star)) { When = () => intro.introCanClickStarObject });
        }
        looking
            .Before.Signal(() => intro.ChangeStarFace(true), "the stars peep")
            .Wait(0.6)
            .Signal(() => intro.ChangeStarFace(false), "the stars doze off");
        // Both sections get the same line, but only the first also brings out the arrow.
        Steps
            .Together([looking.Speech.Signal(() => intro.ArrowController(true), "show the arrow"), prompt.Speech])
            .Say(TapTheStar);
        (looking.End, prompt.End) = (intro.IntroStarQuestionAsked, intro.IntroStarPromptFinished);
        // A star that lands off the stage is switched off, so bringing it back any earlier would
        // be undone. The game is looked up inside the signal because the controller does not exist
        // yet when this is written.
        done.Before.Wait(Game164_ChallengeController.ReturnDelay)
            .Signal(() => ((Game164_ChallengeController)stage.Game).BringBack(stars), "the stars come back")
            .Wait(0.4);
        // The number is written out in the line, so it has to agree with PracticeStars.
        done.Speech.Say(new Line("You counted three stars!", "¡Contaste tres estrellas!")).Hide(sky);
        done.End = () => stage.Game.IntroFinished();
        return intro;
    }

    /// <summary>The last star lies on the left, where the counting starts.</summary>
    private static SceneObject[] Row(Stage stage, int count, SceneObject parent) =>
        [
            .. Layout
                .Row(RowLevel, (StarSize + 0.1f) * count)
                .Places(count, 0)
                .Reverse()
                .Select(at =>
                {
                    // The star hangs from a place object that stays put, so setting its local
                    // position to zero is enough to bring it back after a flight.
                    var star = new SceneObject("Star", new SceneObject("Place", parent) { Position = at }).Animated(
                        Motions.Sway
                    );
                    var body = stage.Prop(Body, at, parent: star).Named(Game164_StarIteraction.Body).Unseen();
                    // The face takes its visibility from the body, so fading the body is enough
                    // for both.
                    stage
                        .Prop(Dozing, at, parent: star, order: 1)
                        .Named(Game164_StarIteraction.Face)
                        .Add(new FadesWith { Leader = body.Picture() });
                    // Off until Ready numbers the row; a tap before that would carry no valid
                    // place in it.
                    star.Add(new BoxCollider { Size = new(StarSize), Enabled = false });
                    star.Add(new TransformAnimation { speed = 14 });
                    star.Add(new Game164_StarIteraction());
                    return star;
                }),
        ];
}
