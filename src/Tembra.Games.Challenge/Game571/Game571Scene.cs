/*
 * Builds a kitchen scene in which four animated figures react to the answers, and the fourth round
 * ends with food being served. Build sets up the figures, hands them to the controller, and then
 * hangs the controller's methods on the steps of the rounds, so that moods, fading and serving run
 * from the timeline. Triggers are matched by name, so the prefixes given to Animal must agree with
 * the strings the controller sends.
 */
namespace Tembra.Games.Challenge.Game571;

using Game = Game_571_ChallengeController;

/// <summary>
/// In the kitchen, four friends wonder how to stay healthy, and Tamsel the monkey serves them vegetables.
/// </summary>
public sealed class Game571Scene() : ChallengeScene(571, Setting.Kitchen, new Health(level: 3))
{
    /// <summary>
    /// Counts from one: Rounds[Lunch - 1] is the fourth round, which ends with the serving, and
    /// Rounds[Lunch] is the fifth, which clears it away.
    /// </summary>
    private const int Lunch = 4;
    private const float Ground = -3.7f;
    private const double RunTime = 0.9;

    /// <summary>
    /// The order decides the challenge: Suits accepts for challenge 4 only a round whose first
    /// right value equals entry 3, the broccoli that is then served. If the broccoli moves, Lunch
    /// has to move with it.
    /// </summary>
    private static readonly Thing[] Answers =
    [
        Pictures.Tub,
        Pictures.Comb,
        Pictures.Bike,
        Pictures.Broccoli,
        Pictures.Doctor,
    ];
    private static readonly Vector2 TamselsPlace = new(-1.35f, Ground);
    private static readonly Vector2 TableTop = new(-0.3f, -2.6f);

    public override Sprite Icon => Pictures.Hippo;
    protected override Line Story =>
        new("Our four friends want to stay healthy!", "¡Nuestros cuatro amigos quieren estar sanos!");

    protected override bool Suits(Round round, int challenge) => round.Right[0].Value.Equals(Answers[challenge - 1]);

    protected override void Build(Stage stage)
    {
        var tamsel = Animal(stage, Pictures.Monkey, TamselsPlace, size: 1.9f, "Tamsel");
        // Animal has already added TamselConcerned and TamselFun. These are the other triggers
        // that the controller sends to this animator.
        tamsel
            .States.OnTrigger("TamselIdle", null)
            .OnTrigger("TamselRun", Motions.Bounce)
            .OnTrigger("TamselTray", Motions.Squash)
            .OnTrigger("TamselHappy", Motions.Hop);
        tamsel.Owner.Picture().FlipX = true;
        var wrenli = Character.Wrenli.Create(
            new SceneObject("Wrenli's place", stage.Play) { Position = new(1.25f, Ground), Scale = new(0.56f) }
        );
        var table = stage.Prop(stage.Furniture.Table(150, 90).WithPivot(0.5f, 0.93f), TableTop, order: -3).Hidden();
        stage.Prop(stage.Furniture.Table(110, 40), TableTop + new Vector2(0, 0.12f), parent: table, order: 1);
        // The raccoon's prefix is empty because ShowMood sends it the bare mood, such as "Fun",
        // while the hippo gets "FrontHippoFun".
        var game = stage.Controller(
            new Game
            {
                tamselAnimator = tamsel,
                lazzyAnimator = Animal(stage, Pictures.Raccoon, new(-3.9f, Ground), size: 2.1f, prefix: ""),
                wrenliAnimator = wrenli.Animator,
                hippoAnimator = Animal(stage, Pictures.Hippo, new(4, Ground), size: 2.4f, "FrontHippo"),
                opp4TrayFood = stage
                    .Prop(Pictures.Broccoli, TableTop + new Vector2(0, 0.75f), size: 1.1f, order: 2)
                    .Unseen(),
                opp4FoodSparkle = Fx.Sparkle.Create(),
            }
        );
        // FadeOutCorrectOption leaves the options at 0 after a right answer, so revealing them has
        // to bring them back to 1.
        stage.RevealOptions = () => game.FadeAllOptions(fadeValue: 1);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Dish,
                Layout = Layout.Shelf(0.9f),
            }
        );

        stage.Reunites(round => round.Answer, level: 0.9f, step: 1.95f, size: 1.85f);
        stage.Every(round => round.Question.Before).Signal(game.CharactersConcernedAnimation);
        stage.Every(round => round.Correct.Before).Signal(game.CharactersFunAnimation);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutCorrectOption);
        Serve(stage.Rounds[Lunch - 1].Solved.After, game, table);
        // Serve leaves the table, the food and Tamsel where they were at lunch, so the next
        // question hides the first two and sends him home.
        stage
            .Rounds[Lunch]
            .Question.Before.Hide(table)
            .Hide(game.opp4TrayFood)
            .Move(tamsel.Owner, TamselsPlace, RunTime);
    }

    /// <summary>
    /// Tamsel moves to x = -0.3 - 1.95 = -2.25, and the wait equals the time of the move, so the
    /// table enters only when he is there. The wait of 0.4 outlasts the food's fade of 0.25, so the
    /// sparkle comes when the food is fully seen.
    /// </summary>
    private static void Serve(Steps steps, Game game, SceneObject table) =>
        steps
            .Signal(() => game.TamselAnimations(Game.Running), "Tamsel runs")
            .Move(game.tamselAnimator.Owner, new Vector2(TableTop.X - 1.95f, Ground), RunTime)
            .Wait(RunTime)
            .Signal(() => game.TamselAnimations(Game.Tray), "Tamsel sets the table")
            .Enters(table)
            .Signal(() => game.TamselAnimations(Game.Food), "the food appears")
            .Wait(0.4)
            .Signal(game.TurnOnHighLight)
            .Wait(1)
            .Signal(() => game.TamselAnimations(Game.Idle), "Tamsel rests");

    private static Animator Animal(Stage stage, Thing picture, Vector2 feet, float size, string prefix) =>
        stage
            .Standing(picture, feet, size)
            .Add(
                new Animator
                {
                    States = new AnimationSet(Motions.Breathe)
                        .OnTrigger($"{prefix}Concerned", Motions.Wobble)
                        .OnTrigger($"{prefix}Fun", Motions.Hop),
                }
            );
}
