/*
 * Uses one ferry for all rounds: it starts out on the right, sails to its berth before the
 * question, takes the right crate and leaves to the left. Cargo and hatch are children of the
 * ferry and travel with it, while a loaded crate joins it for its own round. Preparing a round
 * resets what the one before has changed.
 */
using Tembra.Games.Sets.Ferries;

namespace Tembra.Games.Challenge.Game398;

/// <summary>
/// In the harbour, a ferry has room for ten. The child loads the crate that fills it, and it sails off.
/// </summary>
public sealed class Game398Scene() : ChallengeScene(398, Setting.Harbour, new MakeANumber(level: 3))
{
    private const float CargoWidth = 3.7f;
    private const double SailTime = 1.6;
    private const float TableTop = -2.8f;

    private static readonly Vector2 Berth = new(0, 0.35f);
    /// <summary>
    /// Added to the berth for the arrival, from (12, 0.35), and taken from it for the departure, to
    /// (-12, 0.35).
    /// </summary>
    private static readonly Vector2 Sea = new(12, 0);

    public override Sprite Icon => Pictures.Ship;

    protected override Line Story =>
        new("The boat only sails when it is full!", "¡El barco solo sale cuando está lleno!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        var game = stage.Controller(new Game_398_ChallengeController { sovi = stage.Cast.Host.Owner });
        stage.RevealOptions = game.OnNextChallengeFadeInOptions;
        stage.HowToPlay = new("Drag the box onto the boat.", "Arrastra la caja al barco.");
        stage.OwnSubjects();

        var ferry = stage.Prop(Ships.Ferry, Berth, order: -4);
        var cargo = stage
            .Prop(Load(Groups.TenFrame(0)), Berth + new Vector2(-1.5f, 0.92f), parent: ferry, order: -7)
            .Picture();
        ferry.Touchable().Require<Collider>().TakesPointer = false;
        var hatch = stage.DropZone(Berth + new Vector2(1.3f, 0.91f), size: 1.75f, parent: ferry);
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Crate,
                Size = new(1.8f),
                Layout = Layout.Table(TableTop),
                DropOn = [hatch],
                Input = () => new LooseLoad { Carrier = ferry, Place = hatch },
            }
        );

        // The last crate is still on its ferry.
        stage.Reunites(stage.Rounds.SkipLast(1).Select(round => round.Answer), TableTop, size: 1.6f);
        foreach (var round in stage.Rounds)
        {
            // Hung on the ferry so that it sails off too, but just during this round, or it would
            // come back with the next load.
            var loaded = round.Right.Record.targetObjData[0].spriteObject!;
            loaded.Reparent(stage.DuringOnly(round, ferry));
            // The ferry has left on the other side and the hatch was made invisible when it was
            // filled, so both are put back before the next arrival.
            round.Prepare(() =>
                (ferry.Position, cargo.Sprite, hatch.Opacity) = (Berth + Sea, Load(round.Lesson.Shown[0]), 1)
            );
            round.FillsGap(() =>
            {
                (hatch.Opacity, loaded.Active) = (0, true);
                cargo.FillsUp(round.Lesson, Load);
            });
        }
        // The wait is as long as the trip, so the question follows once the ferry is in.
        stage.Every(round => round.Question.Before).Move(ferry, Berth, SailTime).Wait(SailTime);
        stage.SailsWhenFull(ferry, away: Berth - Sea);
    }

    /// <summary>
    /// The same box for each frame, so the cargo keeps its size when its picture is swapped.
    /// </summary>
    private static Sprite Load(Sprite frame) => frame.Fitted(CargoWidth, CargoWidth);
}
