using Tembra.Games.Sets.SlotRows;

namespace Tembra.Games.Challenge.Game324;

/// <summary>On the space station, letters in the order of the alphabet are the code that sends a rocket on its way.</summary>
public sealed class Game324Scene() : ChallengeScene(324, Setting.SpaceStation, new LettersInOrder(level: 3))
{
    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("The rocket needs its secret letter code!", "¡El cohete necesita su código secreto de letras!");

    protected override void Build(Stage stage)
    {
        stage.Board(850, 180, new Vector2(0, 0.3f), order: -9);
        new SlotRow(FrameProps.Porthole) { SlotLevel = 0.3f }.Build(stage);
        stage.Prop(Pictures.Planet, new Vector2(4, 2.9f), size: 1.7f, order: -13).Animated(Motions.Sway);
        var rocket = stage
            .Prop(Pictures.Rocket, new Vector2(-3.6f, 2.7f), size: 1.4f, order: -12)
            .Animated(Motions.Bob);
        rocket.Rotation = -40;
        stage.Travels(rocket, new Vector2(2.7f, 2.9f), Sounds.Rocket, hop: 0.3f);
    }
}
