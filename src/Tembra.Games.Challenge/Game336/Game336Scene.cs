using Tembra.Games.Challenge.HandIn;

namespace Tembra.Games.Challenge.Game336;

/// <summary>In the barn, eggs are missing from the hen's numbered row, and a chick hatches for each row that is put right.</summary>
public sealed class Game336Scene()
    : ChallengeScene(336, Setting.Barn, new TwoMissingNumbers(level: 3, sometimesThree: true))
{
    private const int Eggs = 4;
    private const float EggHeight = 2.3f;
    private const float EggStep = 2.1f;
    private const float ShelfTop = 0.9f;
    private const float NestLevel = -2.5f;

    private static readonly AnimationClip Squeeze = new AnimationClip("Squeeze", 0.3f).Stretch(
        "",
        (0, 1, 1),
        (0.12f, 1.12f, 0.86f),
        (0.3f, 1, 1)
    );

    public override Sprite Icon => Pictures.Hen;

    protected override Line Story => new("The hen keeps her eggs in order!", "¡La gallina guarda sus huevos en orden!");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new("Drag an egg to each empty place.", "Arrastra un huevo a cada lugar vacío.");
        stage.OwnSubjects();
        stage.Prop(Props.Shelf(880).WithPivot(0.5f, 0.93f), new Vector2(0, ShelfTop), order: -12);
        var hen = stage.Standing(Pictures.Hen, new Vector2(4.2f, ShelfTop), size: 2.2f);
        var game = stage.Controller(
            new Game_336_ChallengeManager
            {
                greenButton = stage.HandInButton(),
                greenButtonPromptTime = stage.Each(round => round.ButtonPrompt().Start),
                wrongAnsTime = stage.Each(round => round.Correction(Patter.TryAgain).Start),
                OppWiseTargetData = stage.Each(round => LayRow(stage, round, gaps: true)),
                targets = stage.Each(round => LayRow(stage, round, gaps: false)),
                OpportunityOptions = stage.Each(round => LayEggs(stage, round)),
                particleEffect = Fx.Confetti.At(new Vector2(-1, ShelfTop + 1)),
                dustParticle = new(size: 0.6f),
                objDropSfxClip = Sounds.Drop,
            }
        );

        stage.Every(round => round.Question.Before).Signal(game.FadeInDashBlocks);
        stage.Every(round => round.Correct.Before).Sound(Sounds.Cluck).Play(hen, Motions.Hop);
        stage.Sprouts(
            round =>
                stage.Standing(Pictures.Chick, new Vector2(stage.InRow(round, 2.1f), -3.95f), size: 0.9f, order: 15),
            Sounds.Chirp
        );
        foreach (var round in stage.Rounds)
            WriteTurns(
                round,
                game.OpportunityOptions[round.Index],
                game.OppWiseTargetData[round.Index],
                Move.Tap(game.greenButton)
            );
    }

    /// <summary>The mistake is a wrong egg in the last gap.</summary>
    private static void WriteTurns(
        StagedRound round,
        Game_336_InteractionManager[] eggs,
        SceneObject[] gaps,
        Move handIn
    )
    {
        var stray = eggs.First(egg => !egg.isObjectCorrect).Owner;
        foreach (var (slot, gap) in gaps.Index())
        {
            var right = Move.Drag(eggs.Single(egg => egg.requiredTargetID == slot).Owner, gap);
            round.Turns.Add(
                gap == gaps[^1] ? new Turn(right, Move.Drag(stray, gap)) { HandIn = handIn } : new Turn(right)
            );
        }
        round.Turns.Add(new Turn(handIn));
    }

    private static SceneObject[] LayRow(Stage stage, StagedRound round, bool gaps) =>
        [
            .. from entry in round.Lesson.Shown.Index()
            where (entry.Item == Choices.Gap) == gaps
            let at = new Vector2(EggStep * (entry.Index - 2), ShelfTop + EggHeight / 2)
            select (
                gaps
                    ? stage.DropZone(
                        at,
                        Holders.Egg.Sprite.Silhouette(Palette.Text.WithAlpha(0.4f)),
                        EggHeight,
                        round.Group
                    )
                    : stage.Prop(Holders.Egg.With(entry.Item), at, EggHeight, round.Group)
            ).Unseen(),
        ];

    private static Game_336_InteractionManager[] LayEggs(Stage stage, StagedRound round) =>
        [
            .. round
                .Mixed(Eggs)
                .Zip(
                    Layout.Row(NestLevel, width: Eggs * EggStep).Places(Eggs, 0),
                    (choice, at) =>
                    {
                        var input = new Game_336_InteractionManager
                        {
                            Home = at,
                            initialPosition = at,
                            requiredTargetID = round.Lesson.Right.ToList().IndexOf(choice),
                        };
                        var egg = stage
                            .Prop(Holders.Egg.With(choice.Picture), at, EggHeight, round.Group)
                            .Unseen()
                            .AsOption(input)
                            .Animated(null, Squeeze);
                        stage
                            .Prop(Props.Shadow(), at - new Vector2(0, EggHeight / 2 - 0.1f), parent: egg, order: -1)
                            .Add(new FadesWith { Leader = egg.Picture() });
                        return input;
                    }
                ),
        ];
}
