/*
 * Builds rounds in which a numbered star is dragged to one of three charts. SetOut lays out the
 * charts of a round, marks one as right, offers the star and gives back the picture of the right
 * chart. Those pictures are gathered in the order of the rounds and shown together at the end,
 * each with its star. Target prepares a hidden place above each chart, which the controller
 * reveals when the star lands there. A speaker in each round lets the child hear the reminder
 * again.
 */
using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Challenge.Game555;

/// <summary>At night, the child brings a numbered star to the chart that has so many stars.</summary>
public sealed class Game555Scene() : ChallengeScene(555, Setting.NightSky, new FindTheGroup(level: 3, Pictures.Star))
{
    private const int Charts = 3;
    private const float ChartSize = 3.9f;
    private const float BadgeSize = 1.3f;

    private static readonly Vector2 Sky = new(0, 2.7f);
    /// <summary>
    /// By round: the place of the right chart, from 0 to Charts - 1. There must be an entry for
    /// each round.
    /// </summary>
    private static readonly int[] RightPlaces = [2, 0, 1, 0, 2];

    private static readonly Sprite Halo = Lights.Halo(92);

    public override Sprite Icon => Pictures.Telescope;

    protected override Line Story =>
        new("Each big star is looking for its group!", "¡Cada estrella grande busca su grupo!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(
            new Game_555ChallengeController
            {
                smallSpriteList = stage.Each(round => Star(round).Fitted(BadgeSize, BadgeSize)),
            }
        );
        Fixtures.SharedRewards();
        (stage.Rules.gameType, stage.Rules.timeoutType) = (GameCategory.DragDrop, TimeoutCategory.AutoComplete);
        (stage.Keyboard, stage.Effects.shouldWrongAnswerFade) = (new Game_555KeyboardAccessibility(), false);
        stage.HowToPlay = new("Drag the big star there.", "Arrastra allí la estrella grande.");
        List<Sprite> found = [];
        foreach (var round in stage.Rounds)
        {
            found.Add(SetOut(stage, round));
            // The section is made first, because the speaker needs its start time. Its speech is
            // added only after that, because the sparkle needs the speaker.
            var reminder = round.Section("the star asks again", game => game.PromptFinished);
            var speaker = stage.Prop(
                Holders.Cloud.With(Controls.Listen),
                new Vector2(-4.2f, 2.4f),
                size: 1.6f,
                round.Group
            );
            speaker
                .Touchable()
                .Animated(Motions.Sway)
                .Add(new Game_555StarInteraction { jumpTime = reminder.Start, game_555ChallengeController = game });
            reminder.Speech.Effect(Fx.Sparkle, speaker).Say(round.Lesson.Reminder, Speaker.Friend);
        }
        // In the end, each shines on its group.
        var charts = stage.Reunites(found, level: -3.8f, step: 2, size: 2).Children;
        // Both lists follow the order of the rounds, so each star lands on the chart of its own
        // round.
        foreach (var (round, chart) in stage.Rounds.Zip(charts))
            stage.Prop(Star(round), chart.Position + new Vector2(0, 2.4f), size: 1.1f, chart, order: 2);
        ShownAnswer.AllowPlaces(stage);
    }

    private static Sprite Star(StagedRound round) => Holders.Star.With((int)round.Lesson.Right[0].Value);

    /// <summary>Gives the chart that the star belongs on.</summary>
    private static Sprite SetOut(Stage stage, StagedRound round)
    {
        var (right, rightPlace) = (round.Lesson.Right[0], RightPlaces[round.Index]);
        var groups = round.Lesson.Wrong.Take(Charts - 1).ToList();
        // Inserting moves the later charts along: at place 0, the wrong ones go to 1 and 2. At
        // place 2, the right one is added at the end, which works only if the lesson gives two
        // wrong groups.
        groups.Insert(rightPlace, right);
        var feet = Layout.Ground(-3.8f).Places(Charts, 0);
        var looks = Mounting.All(
            [.. groups.Select(group => group.Picture)],
            place => FrameProps.Easel(Hue.At(round.Index + place))
        );
        // Pictures, feet and targets share one index, so targets[rightPlace] is the chart that was
        // inserted above.
        TargetObjData[] targets =
        [
            .. looks.Select((look, place) => Target(stage, round, look.Whole, feet[place], place == rightPlace)),
        ];

        // The others pale while the right one is counted.
        foreach (var chart in targets.Where(target => !target.isCorrectTarget))
            round.Solved.Before.Signal(() => stage.Game.Fade(chart.targetObject, 0.4f), "pale the rest");

        var star = stage.Prop(Star(round), Sky, size: 2.8f, round.Group).AsOption(new Game_555InteractionManager());
        var flight = star.Require<TransformAnimation>();
        (flight.speed, flight.scaleDownObjectDivider) = (8, 2);
        // The targets are stored with the option, where the controller looks for the right one and
        // the star looks for what it touches.
        round.Offer(star, right, isRight: true).Record.targetObjData = targets;
        // The wrong move goes to the next chart and wraps around: if the right place is 2, then (2
        // + 1) % 3 gives 0.
        round.Turns.Add(
            new Turn(
                Move.Drag(star, targets[rightPlace].targetObject!),
                Move.Drag(star, targets[(rightPlace + 1) % Charts].targetObject!)
            )
        );
        round.FailedPrompt.Speech.Say(round.Lesson.Reminder);
        round.Prepare(() => round.Group.Play(Motions.PopIn));
        return looks[rightPlace].Whole;
    }

    private static TargetObjData Target(Stage stage, StagedRound round, Sprite chart, Vector2 feet, bool isRight)
    {
        var easel = stage.StandingZone(chart, feet, ChartSize, round.Group).OnPlate();
        // The star switches a highlight on both the chart and the place above it, so each needs
        // one: this one for the chart, the halo for the place.
        stage
            .Prop(Marks.Chosen(new Vector2(2.8f, 2.5f)), feet + Vector2.UnitY * 2.38f, parent: easel, order: -4)
            .AsHighlight();

        var top = feet + Vector2.UnitY * (ChartSize + 0.35f);
        // It stays hidden until a star arrives; the controller then shows it and sets its sprite
        // for the current challenge.
        var place = stage.Prop(Star(round), top, BadgeSize, round.Group, order: 2).Hidden();
        stage.Prop(Halo, top, size: 1.6f, place).AsHighlight();
        // The controller finds this tick by its name, so the name must stay the same. It turns the
        // tick on when the child's own drop is right, but not when the answer is shown.
        stage
            .Prop(Controls.Tick, top + new Vector2(0.8f, 0.4f), size: 0.5f, place, order: 3)
            .Named(Game_555ChallengeController.SmallStar)
            .Hidden();
        return new()
        {
            targetObject = easel,
            spriteObject = place,
            isCorrectTarget = isRight,
        };
    }
}
