/*
 * Stages a letter lesson in two parts: first the child meets the letters on clouds, in groups of
 * three, then picks the right one of two clouds. Both parts draw on the right choices of the same
 * rounds, so what is met is what is asked later. The controller is made first because the meeting
 * and the pointing at options both use it.
 */
using Tembra.Games.Sets.Gardens;
using Tembra.Games.Sets.Meetings;

namespace Tembra.Games.Guided.Game128;

/// <summary>
/// Above the orchard, the child meets the letters on the clouds and then finds them, while a plane flies by and flowers
/// grow.
/// </summary>
public sealed class Game128Scene() : GuidedScene(128, Setting.Orchard, new LetterNames(level: 3))
{
    private const int LettersInAStep = 3;

    public override Sprite Icon => Holders.Cloud.With(Rounds[0].Right[0].Picture);
    protected override Line Story => new("There are letters in the clouds!", "¡Hay letras en las nubes!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_128ChallengeController());
        // Chunk leaves a shorter last group when the letters don't divide by three: seven letters
        // make steps of 3, 3 and 1.
        stage.MeetFirst(
            game,
            new Line("Tap each cloud to hear its letter.", "Toca cada nube para oír su letra."),
            Rounds.Select(round => round.Right[0]).Chunk(LettersInAStep).Select(letters => OnClouds(stage, letters)),
            () => new GP_Game_128InteractionManager()
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Cloud,
                Size = new(4.9f, 3.4f),
                Layout = Layout.At(new(-2.7f, 1.5f), new(2.7f, 1.5f)),
                Motion = Motions.Bob,
                Input = () => new GP_Game_128InteractionManager(),
            }
        );
        var plane = stage.Prop(Pictures.Airplane, new Vector2(-2.6f, 4), size: 1.4f).Animated(Motions.Bob);
        stage.Travels(plane, to: new Vector2(5.4f, 4), Sounds.Whoosh);
        stage.GrowsFlowers(level: -3.3f);
        stage.Reunites(round => round.Answer, level: 0.9f, step: 2.1f, size: 2.1f);
        stage.PointsAtOptionsWith(game.OptionWiggle);
    }

    /// <summary>
    /// Pairs each letter with a place in a row made for exactly that many letters, so a short last
    /// step gets its own layout. The value is cast to a character for the spoken name.
    /// </summary>
    private static (SceneObject, Line)[] OnClouds(Stage stage, Choice[] letters) =>
        [
            .. letters.Zip(
                Layout.Row(y: 1.75f).Places(letters.Length, 0),
                (letter, place) =>
                    (
                        stage.Prop(Holders.Cloud.With(letter.Picture), place, size: 3.2f).Animated(Motions.Bob),
                        Line.Both($"{Wording.Letter((char)letter.Value)}.")
                    )
            ),
        ];
}
