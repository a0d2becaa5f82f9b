using Tembra.Art.Sketching;
using Tembra.Games.Sets.Harvests;

namespace Tembra.Games.Challenge.Game604;

/// <summary>In the field, the child compares pumpkins, and ties a balloon to the wagon that goes to the fair.</summary>
public sealed class Game604Scene() : ChallengeScene(604, Setting.Field, new BigAndSmall(level: 4, Pictures.Pumpkin))
{
    /// <summary>Even the smallest pumpkin is as easy to tap as the largest.</summary>
    private static readonly Vector2 Reach = new(2);

    public override Sprite Icon => Pictures.Pumpkin;
    protected override Line Story =>
        new("Let's pick pumpkins for the fair!", "¡Vamos a elegir calabazas para la feria!");

    /// <summary>The crowded round asks for the smallest, and gets a second pumpkin of a middle size.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == Game_604_ChallengeController.CrowdedChallenge
            ? round with
            {
                Wrong = [.. round.Wrong, round.Wrong[0] with { }],
            }
            : round;

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game_604_ChallengeController());
        var style = new OptionStyle
        {
            IsBare = true,
            Size = new(2.6f),
            // It lies before the pumpkin, and hides neither its width nor its height.
            Mark = size => Marks.Star(new(0, -1.25f * size.Y - 1)),
        };
        stage.Options(style with { Count = 4, Layout = Layout.Ground(-3.5f), In = round => !IsCrowded(round) });
        stage.Options(style with { Count = 5, Layout = Layout.Ground(-3.6f, width: 11), In = IsCrowded });
        foreach (var round in stage.Rounds)
            round.Prepare(() => round.Options.ForEach(option => option.Object.Require<BoxCollider>().Size = Reach));
        var tractor = stage.TakesPumpkinsToFair();
        foreach (var round in stage.Rounds)
        {
            var place = FairWagon.Rail(tractor) + new Vector2(0.7f, 0);
            var balloon = stage.Prop(Balloon(round.Index), place, parent: tractor, order: -13).Hidden();
            round.Solved.After.Wait(0.4).Enters(balloon).Sound(Sounds.Pop);
        }
    }

    private static Sprite Balloon(int index) =>
        Drawn.Sprite(
            $"fair balloon {index}",
            s => s.TiedBalloon(42 * (index % 3 - 1), -112 - 46 * (index / 3), 0.32f, new Ink(Hue.At(index).Color))
        );

    private static bool IsCrowded(StagedRound round) => round.Number == Game_604_ChallengeController.CrowdedChallenge;
}
