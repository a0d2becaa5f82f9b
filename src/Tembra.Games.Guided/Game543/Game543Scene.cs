/*
 * Sets up a lesson about the senses on the moon, with options on monitors and a creature that
 * gains an antenna for a round. Suits steers which rounds are chosen, and Build then connects the
 * controller, the options and the creature. The creature must exist before the rewards, because it
 * is the parent of the antennas.
 */
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Game543;

/// <summary>The child shows a moon creature how people sense things, and it grows an antenna for each lesson.</summary>
public sealed class Game543Scene() : GuidedScene(543, Setting.Moon, new Senses(level: 2))
{
    private static readonly Vector2 Feet = new(-1.7f, -1.25f);

    public override Sprite Icon => Monsters.Of(Hue.Green, hasHorns: false);

    protected override Line Story =>
        new("Our moon friend wants to learn about us!", "¡Nuestro amigo de la luna quiere conocernos!");

    /// <summary>The last question is about our eyes, so that all five senses come up.</summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value.Equals(Pictures.Eye) == (challenge == RoundCount);

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_543_ChallangeController());
        stage.Subjects(new() { On = Holders.SpeechBubble, Area = new(new(0.4f, 0.7f), new(5, 3.9f)) });
        stage.FramedOptions(game, FrameProps.Monitor, new() { Size = new(2.3f), Layout = Layout.Ground(-3.9f) });
        stage.PointsOutAfterHint(game.WiggleOptions);
        // Two rounds may have the same answer, so the reunion keeps the first round for each value
        // and shows no picture twice.
        stage.Reunites(
            stage
                .Rounds.DistinctBy(round => round.Right.Choice.Value)
                .Select(round => FrameProps.Monitor(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture)),
            level: -3.7f,
            size: 1.8f
        );
        var creature = stage.Prop(Icon, Feet).Animated(Motions.Breathe);
        stage.Every(round => round.Correct.Before).Play(creature, Motions.Hop);
        // An antenna is placed 1.7 above the feet, at y 0.45, and being a child of the creature it
        // hops along.
        stage.Earns(
            round =>
                stage.Prop(Creatures.Antenna(round.Index), Feet + Vector2.UnitY * 1.7f, parent: creature, order: -1),
            Sounds.Boing
        );
    }
}
