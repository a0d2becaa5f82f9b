/*
 * Sets up the rules, the props and the timeline of the game; the weighing itself is left to the
 * controller. Build makes the balance first, as the controller takes its platforms, feet and
 * ropes, and then writes the intro, the possums with the ending, and the bricks and help of each
 * round. What is written here mostly runs later, as signals on the timeline, so positions that
 * change in play are read inside the lambdas. The waits between the signals must leave the
 * platforms time to move.
 */
using Game = Tembra.Games.Challenge.Game427.Game_427ChallengeController;

namespace Tembra.Games.Challenge.Game427;

/// <summary>
/// In the orchard, bricks must balance a possum, who takes on one more baby in every round. At last they all ride up to
/// the apples.
/// </summary>
public sealed class Game427Scene() : ChallengeScene(427, Setting.Orchard, new Balancing())
{
    private const float Ground = -3.33f;
    /// <summary>
    /// The demonstration depends on this: 3 is too light, 3 + 3 = 6 is too heavy, and 3 + 2 = 5 is
    /// right. Change it together with introWeights.
    /// </summary>
    private const float IntroWeight = 5;
    private const float TimeToEachHelp = 30;
    private const double LiftTime = 0.8;
    /// <summary>
    /// Slightly longer than the controller's MoveTime of 1 second, so that the platforms are at
    /// rest before anything is said about them.
    /// </summary>
    private const double SettleTime = 1.1;

    /// <summary>Where the six bricks lie, from the lightest.</summary>
    private static readonly float[] Places = [-4.5f, -3, -1.35f, 0.35f, 2.25f, 4.25f];
    private static readonly Vector2[] Babies = [new(0.1f, 0.95f), new(0.7f, 0.75f), new(-1.05f, 0), new(0.4f, 1.35f)];
    private static readonly Vector2[] Apples = [new(4.5f, 3), new(5.05f, 2.6f), new(5.15f, 3.3f)];

    private static readonly Line TooLight = new("The bricks are too light.", "Estos ladrillos pesan muy poco.");
    private static readonly Line TooHeavy = new("The bricks are too heavy.", "Estos ladrillos pesan demasiado.");
    private static readonly Line UseAll = new(
        "Use all the bricks that are left.",
        "Usa todos los ladrillos que quedan."
    );

    public override Sprite Icon => Creatures.Possum.WithPivot(0.5f, 0.5f);
    protected override Line Story =>
        new("The possum wants to reach the apples.", "El tlacuache quiere alcanzar las manzanas.");
    protected override Line Farewell => new("Up they go to the apples!", "¡Ya llegaron a las manzanas!");

    protected override void Build(Stage stage)
    {
        var rules = stage.Rules;
        (rules.gameType, rules.overrideCorrectIncorrectOptionCount) = (GameCategory.DragDrop, false);
        (rules.firstPromptDuration, rules.maxDurationForChallenge) = (10, TimeToEachHelp);
        stage.Effects.shouldWrongAnswerFade = false;
        // The ending puts one more brick on those of the last round, so these must still be on the
        // stage.
        stage.EndsWith(Kept.LastRound);
        stage.HowToPlay = new("Drag bricks onto the empty side.", "Arrastra ladrillos al lado vacío.");

        var balance = new Balance(stage);
        int[] introWeights = [3, 3, 2];
        // The marks lie at x = -4.2, -2.2 and -0.2. They give the intro's bricks their starting
        // places and also serve the controller as reference positions, so both lists need the same
        // order.
        SceneObject[] marks =
        [
            .. introWeights.Select((_, place) => stage.Prop(BalanceArt.Mark, new(2 * place - 4.2f, Ground), order: -6)),
        ];
        var game = stage.Controller(
            new Game
            {
                BrickAudioClip = Sounds.Knock,
                PlatformAudioClip = Sounds.Thud,
                WeightPlatform = balance.WeightPlatform,
                PossumPlatform = balance.PossumPlatform,
                maxYPos = Balance.Sink,
                RefPositionsOnPlatform = balance.Feet,
                lineRendererRef = balance.Ropes,
                ParentOfOptions = stage.Each(round => round.Group),
                WeightValuesOfOpportunities =
                [
                    IntroWeight,
                    .. stage.Each(round => (float)Balancing.WeightOf(round.Lesson)),
                ],
                AfterHintPromptTiming = stage.Each(round => Prompt(round, "prompt after the hint", UseAll)),
                IntroOptions =
                [
                    .. introWeights.Zip(marks, (weight, mark) => balance.Brick(weight, mark.Position, stage.Play)),
                ],
                IntroOpPosReference = marks,
            }
        );
        stage.Intro.End = game.IntroFinished;
        // This comes before AddPossums because both append to the end of the intro: the pumpkin
        // must not fade until the demonstration that needs its weight is over.
        WriteIntro(stage, game, balance);
        AddPossums(stage, game, balance);
        foreach (var round in stage.Rounds)
        {
            Offer(round, balance);
            WriteHelp(game, round);
        }
    }

    /// <summary>One brick is too light, two are too heavy, and another pair is just right.</summary>
    private static void WriteIntro(Stage stage, Game game, Balance balance)
    {
        var (first, second, small) = (game.IntroOptions[0], game.IntroOptions[1], game.IntroOptions[2]);
        // The bricks of the demonstration are moved by the timeline alone, so they must not answer
        // to the child's pointer.
        foreach (var brick in game.IntroOptions)
            (brick.Tag, brick.Require<Collider>().TakesPointer) = (Scenery.PointerOnly, false);
        var steps = stage.Intro.After.Signal(game.SaveIntroBricksPos);
        Lift(first, level: 0).Wait(LiftTime).Signal(() => game.IntroFirst(first)).Wait(SettleTime).Say(TooLight);
        Lift(second, level: 1).Wait(LiftTime).Signal(() => game.IntroThird(second)).Wait(SettleTime).Say(TooHeavy);
        // In the intro, RemoveFromListObj does not give a brick another parent. Without this step
        // the two bricks would still hang on the lift and ride up with it as the balance is
        // cleared.
        steps
            .Signal(() => Array.ForEach([first, second], brick => brick.Reparent(stage.Play)), "free the bricks")
            .Signal(game.RemoveBricks)
            .Wait(SettleTime)
            .Signal(() => game.FadeEach(game.IntroOptions, 1), "show the bricks again");
        // There is no wait after this lift, so both bricks fly together. They weigh 3 and 2 and so
        // go to different stacks, each at level 0.
        Lift(second, level: 0);
        Lift(small, level: 0).Wait(LiftTime).Signal(() => game.IntroSecond(small)).Wait(SettleTime);
        steps
            .Sound(Sounds.Ding)
            .Say(new Line("Now both sides weigh the same!", "¡Ahora los dos lados pesan lo mismo!"));

        Steps Lift(SceneObject brick, int level) =>
            steps.Signal(
                () =>
                {
                    // Read when the signal comes, not while the intro is written: the platform has
                    // already sunk under the first brick when the second one sets off.
                    var foot = balance.Feet[brick.Require<Game_427InteractionManager>().PlatformPositionIndexNo - 1];
                    brick.Reparent(balance.WeightPlatform.Parent);
                    // The foot is half a brick below the floor, so level 0 puts the brick's middle
                    // half a brick above the floor and level 1 puts it one and a half above. The
                    // flight takes 0.72 of the 0.8 seconds, and so ends before the signal that
                    // follows.
                    brick.ArcTo(foot.Position + Vector2.UnitY * WeightBrick.Height * (level + 1), 1.5f, 0.9 * LiftTime);
                },
                "lift a brick"
            );
    }

    private static void AddPossums(Stage stage, Game game, Balance balance)
    {
        var platform = balance.PossumPlatform;
        var possum = stage
            .Prop(Creatures.Possum, platform.Position + Vector2.UnitX * 0.1f, parent: platform, order: -6)
            .Animated(Motions.Breathe, Motions.Hop);
        var scale = stage.Prop(
            BalanceArt.Scale((int)IntroWeight),
            platform.Position - Vector2.UnitY * 0.27f,
            parent: platform,
            order: -5
        );
        // With this it weighs as much as the demonstration needs.
        var pumpkin = stage.Prop(
            Pictures.Pumpkin,
            platform.Position + new Vector2(-1.6f, 0.55f),
            size: 1.25f,
            platform,
            order: -6
        );
        stage.Intro.After.Fade(pumpkin, 0);
        foreach (var round in stage.Rounds)
        {
            round.Prepare(() => scale.Picture().Sprite = BalanceArt.Scale(Balancing.WeightOf(round.Lesson)));
            round.Question.Before.Play(scale, Motions.Pulse);
            round
                .Correct.Before.Sound(Sounds.Right)
                .Trigger(possum, Motions.Hop.Name)
                .Effect(Fx.Sparkle, possum)
                .Signal(game.Celebrate);
        }
        // The first round brings no baby. Zip stops at the shorter list, so with four places a
        // sixth round would bring none either.
        foreach (var (round, place) in stage.Rounds.Skip(1).Zip(Babies))
        {
            var baby = stage.Prop(Creatures.Possum, possum.Position + place, size: 1, possum, order: -5).Hidden();
            round.Question.Before.Enters(baby).Sound(Sounds.Squeak);
        }
        stage.Prop(BalanceArt.Bough, Apples[0], order: -14);
        // The brick is added before the platforms tip, so that it rides down with its parent. It
        // joins none of the controller's stacks, and the tipping does not depend on it:
        // StartingCoroutinesForEnd goes to the limit whatever the weight.
        stage
            .Ending.Before.Signal(() => balance.AddLastBrick(stage.Rounds[^1]), "one more brick")
            .Sound(Sounds.Knock)
            .Wait(LiftTime)
            .Signal(game.StartingCoroutinesForEnd)
            .Wait(SettleTime);
        foreach (var (index, place) in Apples.Index())
        {
            var apple = stage.Prop(Pictures.Apple, place, size: 0.65f, order: -4).Animated(Motions.Sway);
            // By now the possum's floor has risen by 4, from -2.2 to 1.8, so a height of 2.1
            // brings the apples just above it.
            stage.Ending.Before.Move(apple, new(3.1f + 0.55f * index, 2.1f), LiftTime, hop: 0.6f);
        }
        stage.Ending.Before.Wait(LiftTime).Sound(Sounds.Munch);
    }

    private static void Offer(StagedRound round, Balance balance)
    {
        var elsewhere = round.Section("brick on the possum's side", game => game.IncorrectAnswerFinished);
        elsewhere.Speech.Say(new Line("The bricks go on the other side.", "Los ladrillos van del otro lado."));
        var bricks = round
            .Lesson.Right.Select(choice => (Choice: choice, IsNeeded: true))
            .Concat(round.Lesson.Wrong.Select(choice => (Choice: choice, IsNeeded: false)));
        // Sorting by value puts the lightest brick at the left. Zip leaves out whatever exceeds
        // the six places, so a lesson must not offer more bricks than that.
        foreach (var ((choice, isNeeded), x) in bricks.OrderBy(brick => brick.Choice.Value).Zip(Places))
        {
            var brick = balance.Brick((int)choice.Value, new(x, Ground), round.Group).Unseen();
            // Even the bricks that are not needed are offered as right, because a single brick is
            // never judged by itself: the controller compares the total on the platform with the
            // wanted weight. Another set of bricks with the same total therefore balances too.
            var option = round.Offer(brick, choice, isRight: true);
            option.DropsOn(
                [balance.WeightPlatform, balance.PossumPlatform],
                balance.WeightPlatform,
                placed: null,
                elsewhere
            );
            option.Data.shouldStayVisible = isNeeded;
            if (isNeeded)
                round.Turns.Add(
                    new Turn(Move.Drag(brick, balance.WeightPlatform), Move.Drag(brick, balance.PossumPlatform))
                );
        }
    }

    private static void WriteHelp(Game game, StagedRound round)
    {
        // Bricks left from the round before go back first. ReadyBalance marks the move that this
        // causes as a clearing one, so that it does not open input when it ends.
        round.Question.Before.Signal(game.RemoveBricks);
        round.Prompt.Speech.Clear().Say(round.Lesson.Hint);
        round
            .FailedPrompt.Speech.Clear()
            .Say(new Line("We do not need these bricks.", "No necesitamos estos ladrillos.") + UseAll);
        round.FailedPrompt.End = game.HintPromptFinshed;
        // Go by the lines spoken, not by the names of the fields: the start of the nudge, of \"too
        // light\" and of \"too heavy\" are stored in whichever field the controller is given for
        // them.
        var times = round.Data.challangeData;
        times.challengeSpecialAnimTime = Prompt(
            round,
            "nudge",
            new("Keep trying! Tap me if you want help.", "¡Sigue intentando! Toca mi mano si quieres ayuda.")
        );
        times.challangeAutoCompleteTime = Prompt(
            round,
            "too light",
            TooLight + new Line("Add some more.", "Pon algunos más.")
        );
        round.Data.guidedPracticeData.hostPromptTime = Prompt(
            round,
            "too heavy",
            TooHeavy + new Line("Take one off.", "Quita uno.")
        );
    }

    /// <summary>
    /// Adds a section to the round that says the line and ends in PromptFinished, and returns where
    /// it starts on the timeline, which is what the controller needs in order to jump to it.
    /// </summary>
    private static double Prompt(StagedRound round, string name, Line line)
    {
        var section = round.Section(name, game => game.PromptFinished);
        section.Speech.Say(line);
        return section.Start;
    }
}
