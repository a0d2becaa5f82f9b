namespace Tembra.Games.Challenge.Game098;

/// <summary>In the forest, the child sets the gem with a picture's first letter beside it, and a fairy flies home.</summary>
public sealed class Game098Scene() : ChallengeScene(98, Setting.MagicalForest, new FirstLetter(level: 4))
{
    private const float SetSize = 1.15f;
    private const double ClearingTime = 0.7;

    public override Sprite Icon => Actor.Fairy.Portrait;

    protected override Line Story =>
        new("Letter gems light the fairy's way home!", "¡Las gemas con letras llevan al hada a su casa!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_098_Refresh_ChallengeController());
        stage.Rules.shouldSkipAfter3WrongAns = true;
        stage.Subjects(new() { On = Holders.Bubble, Area = Bounds.Around(new Vector2(1.7f, 2.2f), new Vector2(3.2f)) });
        var setting = stage.DropZone(new Vector2(-1.7f, 2.2f), Holders.Bubble, size: 3.2f);
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Gem,
                Size = new(2),
                Layout = Layout.Ground(y: -3.8f),
                DropOn = [setting],
                FreshEachRound = true,
                Input = () => new Game_098_Refresh_InteractionManager(),
            }
        );
        foreach (var round in stage.Rounds)
            Outlast(stage, round);

        stage.Decoration(Pictures.Castle, new Vector2(4.7f, -1.2f), size: 2);
        var fairy = stage.Prop(Actor.Fairy.Portrait, new Vector2(-4.4f, -0.4f), size: 1.3f).Animated(Motions.Bob);
        Fx.Twinkle.Create(fairy);
        stage.Travels(fairy, to: new Vector2(3.4f, -0.4f), Sounds.Magic, hop: 0.4f);
    }

    /// <summary>A round's gems stay a moment into the next one, so that one that solves itself is seen to arrive.</summary>
    private static void Outlast(Stage stage, StagedRound round)
    {
        var (gems, set) = (
            new SceneObject("Gems", stage.Play).Hidden(),
            round.Right.Record.targetObjData[0].spriteObject!
        );
        set.Scale = new Vector2(SetSize);
        set.Reparent(gems);
        round.Options.ForEach(option => option.Object.Parent!.Reparent(gems));
        round.Prepare(() => gems.Active = true);
        stage
            .Rounds.ElementAtOrDefault(round.Number)
            ?.Question.Before.Fade(gems, 0, ClearingTime)
            .Wait(ClearingTime)
            .Hide(gems);
    }
}
