namespace Tembra.Games.Challenge.Game387;

/// <summary>In the kitchen, the child picks a word's first letter from four plates, and it flies into the alphabet soup.</summary>
public sealed class Game387Scene() : ChallengeScene(387, Setting.Kitchen.Without("pot"), new FirstLetter(level: 3))
{
    private const float TableTop = -2.6f;
    private static readonly Vector2 Soup = new(0, -1);

    public override Sprite Icon => Pictures.Soup;

    protected override Line Story => new("We are cooking alphabet soup!", "¡Estamos cocinando sopa de letras!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game387_ChallengeController());
        stage.Subjects(new() { On = Holders.Frame, Area = Floor.Upper.Grown(-0.4f) });
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Plate,
                Layout = Layout.Table(TableTop) with
                {
                    Places = (_, _) =>
                        [new(-4.25f, TableTop), new(-2.15f, TableTop), new(2.15f, TableTop), new(4.25f, TableTop)],
                },
            }
        );
        var pot = stage.Standing(Pictures.Pot, new Vector2(0, TableTop - 0.1f), size: 2.4f);
        foreach (var round in stage.Rounds)
        {
            var letter = stage.Toss(round.Correct.After, round.Right, Soup, size: 1.1f, round.Group);
            round
                .Correct.After.Wait(Tossing.Time)
                .Hide(letter)
                .Sound(Sounds.Splash)
                .Effect(Fx.Bubbles, Soup)
                .Play(pot, Motions.Squash)
                .Wait(0.5);
        }
    }
}
