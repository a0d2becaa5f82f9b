namespace Tembra.Games.Guided.Game179;

/// <summary>On the ice, the child finds the missing number, and its block mends the row on which a penguin waits.</summary>
public sealed class Game179Scene() : GuidedScene(179, Setting.Ice, new MissingNumber(level: 3))
{
    private const float BlockSide = 2.1f;
    private const float Row = -0.25f;
    private const float Bank = 4.2f;

    public override Sprite Icon => Pictures.Penguin;
    protected override Line Story =>
        new("The penguin's ice bridge has a gap in it!", "¡Al puente de hielo del pingüino le falta un bloque!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var game = stage.Controller(new GP_Game_179ChallengeController { sparkleAudio = Sounds.Sparkle });
        stage.Options(
            new()
            {
                On = Holders.IceBlock,
                Size = new(BlockSide),
                Layout = Layout.Ground(y: -3.7f, width: 9),
                Children = [],
            }
        );
        foreach (var option in stage.Rounds[0].Options)
            option.Object.Add(new TransformAnimation { speed = 9 });
        foreach (var side in (int[])[-1, 1])
            stage.Prop(Holders.IceBlock, new Vector2(side * Bank, Row), BlockSide);

        var penguin = stage.Standing(Pictures.Penguin, Top(Bank), size: 1.8f, order: 8);
        stage.Intro.After.Signal(game.SwitchTOFirstMouthResolver);
        foreach (var round in stage.Rounds)
        {
            LayBridge(stage, round);
            var side = round.Index % 2 == 0 ? 1 : -1;
            round.Prepare(() => (penguin.Position, penguin.Scale) = (Top(side * Bank), new Vector2(side, 1)));
            for (var block = 1; block >= -2; block--)
                round
                    .Correct.After.Move(penguin, Top(side * block * BlockSide), 0.4, hop: 0.6f)
                    .Sound(Sounds.Hop)
                    .Wait(0.45);
        }
    }

    private static Vector2 Top(float x) => new(x, Row + BlockSide / 2 - 0.15f);

    private static void LayBridge(Stage stage, StagedRound round)
    {
        foreach (var (place, number) in round.Lesson.Shown.Index())
        {
            var at = new Vector2((place - 1) * BlockSide, Row);
            if (number.Name != Choices.Gap.Name)
            {
                stage.Prop(Holders.IceBlock.With(number), at, BlockSide, round.Group);
                continue;
            }
            var gap = stage.Prop(Props.Slot(), at, BlockSide * 0.9f, round.Group);
            stage.Prop(number, at, size: 1, gap, order: 1);
            var mended = stage.Prop(round.Right.Look!.Whole, at, BlockSide, round.Group, order: 2).Hidden();
            round.Right.DropsOn([gap], gap, mended, round.Prompt);
        }
    }
}
