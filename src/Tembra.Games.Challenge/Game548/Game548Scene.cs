/*
 * Compares jars of stars and ends with a showcase in which a constellation is put back together.
 * The order in Build matters: the showcase is painted from the first round's jars, the controller
 * takes its glass and times from the showcase, and the button takes the controller. Gaps, glints
 * and earned stars are all placed by Constellation, so the same index means the same star
 * throughout. The finale then replaces the gaps with stars, one after another.
 */
using Tembra.Games.Challenge.Sets.Showcases;
using Tembra.Games.Sets.EvenGroups;

namespace Tembra.Games.Challenge.Game548;

/// <summary>
/// The child compares three jars of fallen stars, and each right answer puts a star back in its constellation.
/// </summary>
public sealed class Game548Scene() : ChallengeScene(548, Setting.NightSky, new MostAndFewest(level: 3, Pictures.Star))
{
    /// <summary>So small that nobody takes the constellation for another group.</summary>
    private const float StarSize = 0.45f;

    private static readonly Vector2[] Constellation =
    [
        new(-3.4f, 3),
        new(-1.7f, 1.8f),
        new(0, 3.1f),
        new(1.7f, 1.8f),
        new(3.4f, 3.3f),
    ];

    public override Sprite Icon => Pictures.Star;
    protected override Line Story =>
        new("We are keeping the fallen stars safe in jars.", "Guardamos en frascos las estrellas que se cayeron.");

    protected override Round Adapted(Round round, int challenge) => round.WithEvenGroups(Pictures.Star, most: 9);

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                OnHue = FrameShapes.Jar,
                Size = new(2.9f, 3.4f),
                Layout = Layout.Ground(-3.7f),
            }
        );
        stage.Reunites(stage.Found(), level: -3.7f, step: 2, size: 2.1f);
        var showcase = new Showcase(stage, Pile([.. stage.Rounds[0].Options.Select(jar => jar.Look!.Whole)]));
        // Hidden for now, and handed to the controller with the showpiece as its exhibits. They
        // are smaller than the stars that replace them, at 0.8 * 0.45 = 0.36.
        var gaps = Array.ConvertAll(
            Constellation,
            place => stage.Prop(Controls.EmptyStar, place, 0.8f * StarSize).Hidden()
        );
        // Each glint sits 0.3 up and to the right of its star's centre. They start unseen, turn
        // opaque when feedback is over and fade again before the next question.
        var glints = Array.ConvertAll(
            Constellation,
            place => stage.Prop(Specks.Glint, place + new Vector2(0.3f), size: 0.4f).Unseen()
        );
        var game = stage.Controller(
            new Override_Game_548_ChallengeController
            {
                Glass = showcase.Case,
                TimeArray = showcase.Times,
                VisibleGameObj = [showcase.Showpiece, .. gaps],
                CorrectElements = glints,
            }
        );
        stage.Keyboard = new Override_Game_548_KeyboardAccessibilityManager();
        var button = new Override_Game_548_InteractionManager { Game_548_ChallengeController = game };
        showcase.Script(
            game,
            button,
            button.IncreaseIndex,
            new("Tap the button to make the stars dance!", "¡Toca el botón para que bailen las estrellas!")
        );

        stage.Every(round => round.Question.Before).Signal(() => game.FadeEach(glints, 0), "the glints fade");
        // Earns yields the stars in the order of the rounds, which is also that of the gaps, so
        // Zip pairs those at the same place. The steps join one timeline, and the wait lets the
        // stars appear 0.45 apart, or 2.25 in all for five.
        foreach (
            var (star, gap) in stage
                .Earns(round => stage.Prop(Pictures.Star, Constellation[round.Index], StarSize, order: 1), Sounds.Star)
                .Zip(gaps)
        )
            showcase
                .Finale.Speech.Hide(gap)
                .Show(star)
                .Play(star, Motions.Spin)
                .Effect(Fx.Sparkle, star)
                .Sound(Sounds.Sparkle)
                .Wait(0.45);
    }

    /// <summary>The jars of the first round, close together under the glass.</summary>
    private static Sprite Pile(Sprite[] jars) =>
        Composed.Painted(
            "three jars of stars",
            470,
            440,
            canvas =>
            {
                // The middle jar is drawn first so that the outer two stand in front of it. Each
                // is fitted into 226 by 290 around its centre, so the outer edges reach 118 + 113
                // = 231 of the 235 available and the heights 75 + 145 = 220, exactly half of the
                // canvas. Three jars are required.
                foreach (var (jar, x, y) in ((int, int, int)[])[(1, 0, -75), (0, -118, 75), (2, 118, 75)])
                    canvas.DrawFitted(jars[jar], Composed.Around(x, y, 226, 290));
            }
        );
}
