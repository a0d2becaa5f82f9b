namespace Tembra.Games.Guided.Game310;

/// <summary>By the lagoon, a monkey wants so many coconuts, and the child taps the tray whose two heaps make that number.</summary>
public sealed class Game310Scene() : GuidedScene(310, Setting.Lagoon, new NumberPairs(level: 1, Pictures.Coconut))
{
    private const float TableTop = -2.4f;
    private const float Apart = 3.1f;

    public override Sprite Icon => Pictures.Coconut;
    protected override Line Story => new("This monkey is hungry for coconuts!", "¡Este mono quiere comer cocos!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.SpeechBubbleOf(0), Area = Bounds.Around(new(0, 2), new(3.4f, 2.6f)) });
        stage.Options(
            new()
            {
                Count = 2,
                On = Cards.Blank(Hue.Brown, 340, 236),
                Size = new(3.8f, 2.7f),
                Layout = Layout.Table(TableTop) with
                {
                    Places = (_, _) => [new(-Apart, TableTop), new(Apart, TableTop)],
                },
            }
        );
        var trays = stage.Rounds[0].Options;
        var game = stage.Controller(
            new GP_Game_310_ChallengeController
            {
                LeftAnsContainer = trays[0].Object.Parent!,
                RightAnsContainer = trays[1].Object.Parent!,
            }
        );

        var monkey = stage.Standing(Pictures.Monkey, new Vector2(0, TableTop), size: 2.4f);
        stage.Every(round => round.Correct.Before).Play(monkey, Motions.Hop);
        stage.Every(round => round.Correct.After).Sound(Sounds.Munch).Play(monkey, Motions.Wobble).Wait(0.6);
        stage
            .Ending.Before.Signal(game.SwitchToFirstMouthResolver)
            .Signal(() => game.PlayAvatarAnimation(StageCharacter.Celebration));
    }
}
