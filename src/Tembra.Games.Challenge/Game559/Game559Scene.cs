/*
 * Turns an odd-one-out lesson into a game that alternates between finding one globe and finding
 * two, with a snowman built up along the way. Adapted rewrites the even rounds. Build creates the
 * props, then the controller that fades and covers them, then the options and the button, because
 * later steps are handed the earlier objects. Group nests the first round's options with their
 * stars in the arrangement that the controller's StarOf climbs.
 */
using Tembra.Games.Challenge.Sets.Showcases;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game559;

/// <summary>
/// On the ice, the child finds the snow globe that does not belong, or the two that do, and builds a snowman.
/// </summary>
public sealed class Game559Scene() : ChallengeScene(559, Setting.Ice, new OddOneOut(level: 3))
{
    private static readonly Vector2 Plot = new(0, -0.9f);
    private static readonly Vector2 ModelPlace = Plot with { X = 2.1f };
    private static readonly Vector2 Corner = new(1.25f, 1.3f);

    protected override Line Story =>
        new("Let's build a snowman like the one in this globe!", "¡Hagamos un muñeco de nieve como el de esta bola!");

    /// <summary>Every second round asks the other way round.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        if (challenge % 2 == 1)
            return round;
        // First throws if no kind holds the first wrong option, so that option's value has to
        // belong to one.
        var kind = Lessons.Mathematics.Kind.All.First(kind => kind.Members.Contains(round.Wrong[0].Value));
        // Swaps the sides: one right and two wrong globes become two right and one wrong. Only the
        // first two wrong options are taken over, as the question speaks of two.
        return round with
        {
            Question = new("Which two belong together?", "Busca los dos que van juntos."),
            Explanation = Says($"They are both {kind.Many.English}.", $"Son {kind.Many.Spanish}."),
            Reminder = Says($"Look for {kind.One.English}.", $"Busca {kind.One.Spanish}."),
            Right = [round.Wrong[0], round.Wrong[1]],
            Wrong = round.Right,
        };
    }

    protected override void Build(Stage stage)
    {
        var model = FrameProps.Globe(Hue.Red).With(Snowmen.Whole);
        var showcase = new Showcase(stage, model);
        var snowman = new SceneObject("Snowman", stage.Play) { Position = Plot }.Hidden();
        // Each flake moves 1 further out from the centre, say from x 1.5 to 2.5 or from -1.5 to
        // -2.5, which widens the gap in the middle.
        SceneObject[] flakes =
        [
            .. Layout
                .Arc(y: 1.4f, rise: 1, width: 9)
                .Places(4, 0)
                .Select(place =>
                    stage
                        .Prop(Pictures.Snowflake, place with { X = place.X + MathF.Sign(place.X) }, size: 0.8f)
                        .Unseen()
                ),
        ];
        var game = stage.Controller(
            new Game_559_ChallengeController
            {
                pulseAnimation_Game_559 = stage.Play.Add(new PulseAnimation_Game_559()),
                sparkle = Fx.Sparkle.Create(),
                glass = showcase.Case,
                timeArray = showcase.Times,
                visibleGameObj = [showcase.Showpiece, snowman, stage.Standing(model, ModelPlace, size: 1.5f).Hidden()],
                correctElements = flakes,
            }
        );
        stage.Keyboard = new Game_559_KeyBoardAccessibility();
        stage.Options(
            new()
            {
                OnHue = FrameProps.Globe,
                Size = new(2.7f),
                Layout = Layout.Ground(-3.8f),
            }
        );
        stage.Rounds[0].Options.ForEach(option => Group(stage, option));
        var button = new Game_559_InteractionManager { game_559_ChallengeController = game };
        showcase.Script(
            game,
            button,
            button.IncreaseIndex,
            new("Tap the button to wake the snowman!", "¡Toca el botón para despertar al muñeco de nieve!")
        );

        stage.Every(round => round.Correct.After).Signal(game.FadeStars);
        // OnFeedbackOver shows the flakes, and they stay up until the next question begins.
        stage.Every(round => round.Question.Before).Signal(() => game.FadeEach(flakes, 0), "the flakes melt");
        stage
            .Every(round => round.Prompt.Before)
            .Signal(() => game.pulseAnimation_Game_559.PlayPulseAnimation(snowman), "the snowman frets");
        stage.Prop(Snowmen.Plan, Plot, parent: snowman, order: -10);
        // Orders run from -9 upwards, so every piece covers the plan at -10 and later pieces cover
        // earlier ones.
        var pieces = stage.Earns(
            round => stage.Prop(Snowmen.Piece(round.Index), Plot, parent: snowman, order: round.Index - 9),
            Sounds.Thud
        );
        showcase
            .Finale.Speech.Show(pieces[^1])
            .Sound(Sounds.Giggle)
            .Play(snowman, Motions.Hop)
            .Wait(0.8)
            .Play(snowman, Motions.Wobble)
            .Wait(0.8);
        // Odd rounds bring one globe and even rounds two. The step of 1.46 just exceeds the size
        // of 1.45, which keeps neighbours from overlapping.
        stage.Reunites(
            stage
                .Rounds.SelectMany(round => round.Options)
                .Where(option => option.IsRight)
                .Select(option => option.Look!.Whole),
            level: -3.8f,
            step: 1.46f,
            size: 1.45f
        );
    }

    /// <summary>
    /// Gathers an option's holder and its stars under one parent. The first option has a star on either side.
    /// </summary>
    private static void Group(Stage stage, StagedOption option)
    {
        var group = new SceneObject("Group", stage.Play);
        // The holder moves under the group, so an option reaches its stars by going up two
        // parents.
        option.Object.Parent!.Reparent(group);
        // Side 1 puts Star 1.25 to the right of the option's home and side -1 puts OwnStar 1.25 to
        // the left, both 1.3 above it.
        foreach (var side in (int[])(option == stage.Rounds[0].Options[0] ? [1, -1] : [1]))
            stage
                .Prop(
                    Controls.GoldStar.Resting(Posture.Floats),
                    option.Home + Corner * new Vector2(side, 1),
                    size: 1.1f,
                    group,
                    order: 30
                )
                .Unseen()
                .Name = side > 0 ? Game_559_ChallengeController.Star : Game_559_ChallengeController.OwnStar;
    }
}
