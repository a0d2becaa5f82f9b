/*
 * Sounds out the word of each round while its letters appear over a robot's board. Build makes the
 * letters transparent first, hands those from round 2 on to the controller, and then writes the
 * same speech for question and prompt. Each letter is a step of that speech: it is shown, pulsed
 * and voiced, so the letters that the controller shows by its running index have to be stored in
 * the order of the word.
 */
namespace Tembra.Games.Guided.Game362;

/// <summary>
/// On the space station, a robot sounds out a word and shows each letter, and the child finds its picture.
/// </summary>
public sealed class Game362Scene() : GuidedScene(362, Setting.SpaceStation, new Blending(level: 3))
{
    private static readonly Vector2 Display = new(0, 1.7f);
    private static readonly Line WhatWord = new("What word is this?", "¿Qué palabra es esta?");

    public override Sprite Icon => Actor.Robot.Portrait;
    protected override Line Story =>
        new("This robot talks one sound at a time!", "¡Este robot habla sonido por sonido!");

    protected override void Build(Stage stage)
    {
        var robot = stage.Prop(RobotArt.WithBoard, Display, order: -8);
        var words = stage.Each(WordOf);
        stage.Exhibits(
            stage.Each(round => round.Lesson.Right[0].Picture),
            Display + new Vector2(0, 0.35f),
            step: 1.15f
        );
        stage.Exhibits(
            words.Select(word => Lettering.Of(word, among: words)),
            Display - new Vector2(0, 0.5f),
            step: 1.15f
        );
        var letters = stage.Each(round =>
            WordOf(round).Select((letter, place) => Letter(stage, round, letter, place)).ToArray()
        );
        // The controller's first entry belongs to challenge 2, so round 1 is skipped here:
        // challenge 2 reads entry 2 - 2 = 0. Without the skip, challenge 3 would show the letters
        // of challenge 2.
        var game = stage.Controller(
            new GP_Game_362_ChallengeController
            {
                letterHolder = [.. letters.Skip(1).Select(word => new LettersCarrier(word))],
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Bubble,
                Size = new(2.45f),
                Layout = Layout.Row(y: -2.55f, width: 9),
                Motion = Motions.Bob,
                FreshEachRound = true,
            }
        );
        foreach (var round in stage.Rounds)
        {
            var asking = Steps.Together([round.Question.Speech, round.Prompt.Speech]).Clear().Say(WhatWord);
            // Round 1 fades its letter directly, as the controller holds no letters for it. Later
            // rounds signal FadeInOppLetter, which moves on by one letter per call.
            foreach (var (sound, letter) in WordOf(round).Zip(letters[round.Index]))
                asking
                    .Signal(round.Number == 1 ? () => letter.FadeTo(1, 0.3) : game.FadeInOppLetter, "show a letter")
                    .Play(letter.Owner, Motions.Pulse)
                    .Say(ShortWords.SoundedOut($"{sound}"));
            round.Correct.Before.Play(robot, Motions.Hop).Sound(Sounds.Robot);
        }

        stage.PointsLeftAndRightWith(game.WiggleLeftOption, game.WiggleRightOption);
    }

    private string WordOf(StagedRound round)
    {
        var thing = (Thing)round.Lesson.Right[0].Value;
        return Language == Language.Spanish ? thing.Spanish.Name : thing.English.Name;
    }

    private SpriteRenderer Letter(Stage stage, StagedRound round, char letter, int place)
    {
        // Centres the word on the display: three letters get x = -1.3, 0 and 1.3, and two get
        // -0.65 and 0.65.
        var at = Display + new Vector2(1.3f * (place - (WordOf(round).Length - 1) / 2f), 0.12f);
        var picture = stage.Prop(Lettering.Of($"{letter}", size: 108), at, parent: round.Group).Picture();
        picture.Alpha = 0;
        return picture;
    }
}
