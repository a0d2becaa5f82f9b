/*
 * Pairs each spoken prompt in English with its Spanish wording, in that argument order, as shared
 * read-only values; the wording assumes an order of play, from greeting through hair, hair color
 * and skin to the finish, then dressing up until time runs out.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Avatars;

/// <summary>What is said while a child makes and dresses an avatar.</summary>
public static class AvatarLines
{
    public static readonly Line Greeting = new("Hello! Let's make a picture of you.", "¡Hola! Vamos a dibujarte.");
    public static readonly Line ChooseHair = new(
        "Tap the hair that you like best.",
        "Toca el peinado que más te guste."
    );
    /// <summary>
    /// The praise answers a choice just made, so this only makes sense once a hair style has been
    /// tapped.
    /// </summary>
    public static readonly Line ChooseHairColor = new(
        "Nice! Now tap a color for your hair.",
        "¡Qué bien! Ahora toca un color para tu pelo."
    );
    public static readonly Line ChooseSkin = new(
        "Now tap the skin color that looks most like yours.",
        "Ahora toca el color de piel que más se parece al tuyo."
    );
    public static readonly Line Finished = new("Here I am! Let's go and play!", "¡Aquí estoy! ¡Vamos a jugar!");

    /// <summary>
    /// English names the button by its check mark, Spanish by its yellow color and size, so
    /// restyling it can outdate either text.
    /// </summary>
    public static readonly Line Welcome = new(
        "Let's dress up! Tap a picture to try something on. Tap the check mark when you are done.",
        "¡Vamos a vestirnos! Toca un dibujo para probarte algo. Toca el botón amarillo grande cuando termines."
    );
    public static readonly Line TimeReminder = new(
        "It is almost time to go. Pick your favorite!",
        "Ya casi es hora de irnos. ¡Elige tu favorito!"
    );
    /// <summary>
    /// The whole count is one line, so its numbers cannot be cued separately.
    /// </summary>
    public static readonly Line Countdown = new("Three. Two. One. Time to go!", "Tres. Dos. Uno. ¡Nos vamos!");
    public static readonly Line Exit = new(
        "I love it! Tap the green button to go and play.",
        "¡Me encanta! Toca el botón verde para ir a jugar."
    );
}
