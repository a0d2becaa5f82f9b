/*
 * Builds a harbour stage around a single ferry that serves every round. Its cargo and the cloud
 * with the missing number are children of the ferry and travel with it. Each question puts the
 * ferry back out at sea with an unknown cloud and sails it in, while the controller swaps in the
 * round's cargo. A right answer fills the gap and the cargo, and the full ferry then leaves on the
 * other side.
 */
using Tembra.Games.Sets.Ferries;

namespace Tembra.Games.Guided.Game398;

/// <summary>
/// In the harbour, a ferry has room for ten. The child tells how many more it needs, and it sails off full.
/// </summary>
public sealed class Game398Scene() : GuidedScene(398, Setting.Harbour, new MakeANumber(level: 3))
{
    private const float CargoWidth = 4.4f;
    private const double SailTime = 1.6;
    private static readonly Vector2 Berth = new(0, 0.35f);
    private static readonly Vector2 Sea = new(12, 0);

    public override Sprite Icon => Pictures.Ship;
    protected override Line Story =>
        new("The boat only sails when it is full!", "¡El barco solo sale cuando está lleno!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var ferry = stage.Prop(Ships.Ferry, Berth + Sea, order: -6).Animated(Motions.Bob);
        var loads = stage.Each(round => round.Lesson.Shown[0].Fitted(CargoWidth, CargoWidth));
        // Placed from the ferry's own position, which is still out at sea, so the load sits right
        // on deck wherever the ferry goes.
        var cargo = stage.Prop(loads[0], ferry.Position + Vector2.UnitY * 1.02f, parent: ferry, order: -7).Picture();
        var unknown = Holders.Cloud.With(Choices.Gap);
        var mark = stage.Prop(unknown, ferry.Position + new Vector2(3, 3.05f), size: 2, ferry);
        var game = stage.Controller(
            new GP_Game_398_ChallengeController { middleOption = cargo, middleOptionSprite = loads }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Crate,
                Size = new(2.5f),
                Layout = Layout.Ground(y: -3.7f),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.7f, size: 1.6f);
        // The reset comes before the move: the last ferry left towards x = -12, and the next must
        // enter from x = 12. The wait lets it dock before the question.
        stage
            .Every(round => round.Question.Before)
            .Signal(() => (ferry.Position, mark.Picture().Sprite) = (Berth + Sea, unknown), "the next ferry")
            .Move(ferry, Berth, SailTime)
            .Wait(SailTime);
        foreach (var round in stage.Rounds)
        {
            var missing = Holders.Cloud.With(round.Right.Choice.Picture);
            // The pictures change inside the action, since cargo and cloud are shared and must
            // keep the open question until this round is answered.
            round.FillsGap(
                () =>
                {
                    mark.Picture().Sprite = missing;
                    cargo.FillsUp(round.Lesson, frame => frame.Fitted(CargoWidth, CargoWidth));
                },
                at: mark
            );
        }
        stage.SailsWhenFull(ferry, away: Berth - Sea);
        // It is only smoke now, and the last ferry sails on.
        stage.Ending.Before.Signal(() => mark.Picture().Sprite = Holders.Cloud.Sprite.Fitted(2, 2), "plain smoke");
        // The move takes 3.2 seconds but the wait only 1.6, so the ferry is still sailing when the
        // ending goes on.
        stage.Ending.After.Sound(Sounds.ShipHorn).Move(ferry, Berth - Sea, 2 * SailTime).Wait(SailTime);
        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
    }
}
